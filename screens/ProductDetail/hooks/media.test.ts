import { createMediaItems } from './media';

const image = (name: string) => ({ small: `${name}-s`, medium: `${name}-m`, large: `${name}-l` });
const images = ['a', 'b', 'c'].map(image);
const video = (src: string, size: string) => ({ src, size, poster: `${src}-poster` });
const videos = [video('v', 'large'), video('w', 'small')];

// Tests draw for a screen of double density, which shows large pictures.
it.each([
  ['films follow the first picture', { images, videos }, ['a-l', 'v', 'b-l', 'c-l']],
  ['the pressed picture comes first, and once', { images, videos, imageUrl: 'b-l' }, ['b-l', 'a-l', 'v', 'c-l']],
  ['the same in whichever size it came', { images, videos, imageUrl: 'a-m' }, ['a-m', 'v', 'b-l', 'c-l']],
  ['a picture of another product stays', { images: images.slice(0, 1), imageUrl: 'x' }, ['x', 'a-l']],
  ['until the pictures are there, no film', { images: [], videos, imageUrl: 'b-l' }, ['b-l']],
  ['an incomplete picture is left out', { images: [{ ...image('a'), small: null }, image('b')], videos }, ['b-l', 'v']],
  ['nothing at all', {}, []],
])('%s', (_, media, uris) => {
  expect(createMediaItems(media).map(({ uri }) => uri)).toEqual(uris);
});

it('pictures keep their place in the gallery, which has no films', () => {
  const places = (media: Parameters<typeof createMediaItems>[0]) =>
    createMediaItems(media).map((item) => (item.type === 'image' ? item.place : item.type));
  expect(places({ images, videos })).toEqual([0, 'video', 1, 2]);
  expect(places({ images, videos, imageUrl: 'c-m' })).toEqual([2, 0, 'video', 1]);
  expect(places({ images, imageUrl: 'x' })).toEqual([0, 0, 1, 2]);
});
