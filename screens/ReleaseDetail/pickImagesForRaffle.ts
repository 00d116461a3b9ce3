import type { RaffleProductDataFragment } from 'core-api';
import { pickImageByPixelRatio } from 'core-utils';

type Images = RaffleProductDataFragment['images'];

/** A release's pictures, in the order of its gallery: a picture's place is the same on the page and in there. */
export const getRaffleGalleryImages = (images: Images) =>
  (images ?? []).flatMap((image) => pickImageByPixelRatio(image) || []);

/** The two large pictures of the page, and all of them for the grid. */
export function pickImagesForRaffle(images: Images) {
  const gallery = getRaffleGalleryImages(images);
  const [primaryImage, secondaryImage] = gallery;
  return { primaryImage, secondaryImage, gallery };
}
