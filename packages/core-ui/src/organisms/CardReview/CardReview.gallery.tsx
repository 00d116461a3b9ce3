import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { CardReview } from './CardReview';

const text = 'Fits exactly, and looks better than in the pictures. '.repeat(6);

export default () => (
  <Box gap="s16">
    <CardReview id="1" name="Klára" date="2026-03-04" rating={4} text={text} translatable />
    <Divider />
    <CardReview id="2" name="Somebody with a name that is longer than the card" date="2026-03-04" rating={4.5} />
    <Divider />
    <CardReview.Skeleton />
  </Box>
);
