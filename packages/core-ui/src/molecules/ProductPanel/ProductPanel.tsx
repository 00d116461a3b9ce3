/*
 * Puts a small picture beside a product's name, subtitle and price, and has a skeleton of much the
 * same outline to show while loading. It can't be pressed and keeps no state. A missing picture or
 * title is left out, and the text then starts at the left edge.
 */
import { concatOptionStrings, formatCurrency } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { Text } from '../../atoms/Text';

interface Props {
  imageUrl?: string | null;
  title?: string | null;
  category?: string | null;
  subtitle?: string | null;
  amount?: number | null;
  currency?: string | null;
}

/** Says above a form which product it is about. */
export const ProductPanel = ({ imageUrl, title, category, subtitle, amount, currency }: Props) => (
  <Row wrap="wrap" gap="s16">
    {imageUrl ? <Image source={imageUrl} width="s64" height="s64" /> : null}
    <Box flex={1} justify="center">
      {title ? <Text fontWeight="bold">{concatOptionStrings(title, category)}</Text> : null}
      <Text fontSize="2xs" color="textBody" numberOfLines={1}>
        {subtitle}
      </Text>
      <Text fontSize="sm" fontWeight="bold">
        {formatCurrency(amount, currency)}
      </Text>
    </Box>
  </Row>
);

// Hangs on the component, so that one import brings both. Its square has the picture's size of
// s64, which keeps the text from moving sideways once a picture takes its place.
ProductPanel.Skeleton = () => (
  <Row gap="s16">
    <Skeleton w="s64" h="s64" />
    <Box flex={1} justify="center" gap="s8">
      <Skeleton w="70%" h="s16" />
      <Skeleton w="30%" h="s16" />
    </Box>
  </Row>
);
