import type { ProductDataFragment, ProductImageDataFragment } from 'core-api';
import { isString, pickImageByPixelRatio } from 'core-utils';

export interface ImageItem {
  type: 'image';
  uri: string;
  /** Its place among the product's pictures, which the gallery shows without films. */
  place: number;
}

export interface VideoItem {
  type: 'video';
  uri: string;
  /** Its still picture. */
  poster: string;
  size: string;
}

/** A page of the product's carousel. */
export type MediaItem = ImageItem | VideoItem;

type Video = NonNullable<ProductDataFragment['video']>[number];
type Complete<Fields> = { [Name in keyof Fields]-?: NonNullable<Fields[Name]> };

/** The picture is there in all three sizes. */
export const isImage = (image: ProductImageDataFragment): image is Complete<ProductImageDataFragment> =>
  Boolean(image.small && image.medium && image.large);

export const isVideo = (video: Video): video is Complete<Video> => Boolean(video.src && video.poster && video.size);

export const createImageItem = (uri: string, place = 0): ImageItem => ({ type: 'image', uri, place });

export const createVideoItem = ({ uri, poster, size }: Omit<VideoItem, 'type'>): VideoItem => ({
  type: 'video',
  uri,
  poster,
  size,
});

/** The addresses of the product's pictures, each for this phone's density. */
export const createPictures = (images: readonly ProductImageDataFragment[] | null | undefined, imageUrl?: string) =>
  (images ?? [])
    .filter(isImage)
    // The card may have had it in another size.
    .map((image) => (imageUrl && Object.values(image).includes(imageUrl) ? imageUrl : pickImageByPixelRatio(image)))
    .filter(isString);

interface Media {
  images?: ProductImageDataFragment[] | null;
  videos?: ProductDataFragment['video'];
  /** The picture of the card that was pressed. */
  imageUrl?: string;
}

/**
 * The pages of the carousel. The picture that the shopper has just pressed comes first, so that nothing changes under
 * their eyes; the films follow the product's first picture.
 */
export function createMediaItems({ images, videos, imageUrl }: Media): MediaItem[] {
  const pictures = createPictures(images, imageUrl).map(createImageItem);
  const first = imageUrl ? [pictures.find(({ uri }) => uri === imageUrl) ?? createImageItem(imageUrl)] : [];
  if (!images?.length) return first;

  const films = (videos ?? [])
    .filter(isVideo)
    .filter(({ size }) => size === 'large')
    .map(({ src, poster, size }) => createVideoItem({ uri: src, poster, size }));
  const items = [...pictures.slice(0, 1), ...films, ...pictures.slice(1)];
  return [...first, ...items.filter(({ uri }) => uri !== imageUrl)];
}
