import { Box } from '../../atoms/Box';
import { Gallery } from './Gallery';

const draw = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="300" height="300"><rect width="300" height="300" fill="${colour}"/></svg>`)}`;

export default () => (
  <Box h={700}>
    <Gallery images={['teal', 'coral', 'gold'].map(draw)} initialIndex="1" loop onClose={() => undefined} />
  </Box>
);
