import { dayjs, isString, isValueNumber } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { StarsProgress } from '../../molecules/StarsProgress';
import { CardReviewSkeleton } from './CardReviewSkeleton';
import { Translatable } from './Translatable';

interface Props {
  id?: string | null;
  /** In stars. */
  rating?: number | null;
  name?: string | null;
  date?: string | null;
  text?: string | null;
  translatable?: boolean | null;
  /** Shows the beginning of a long text. */
  limitText?: boolean;
}

/** What a customer says about a product. */
export function CardReview({ id, rating, name, date, text, translatable, limitText = true }: Props) {
  return (
    <Box wide gap="s8">
      <Row wide justify="space-between" gap="s8">
        <Text fontSize="sm" fontWeight="heavy" numberOfLines={1} flexShrink={1} m={0}>
          {name}
        </Text>
        <Text fontSize="xs" color="textBody" m={0}>
          {date ? dayjs(date).format('L') : null}
        </Text>
      </Row>
      {isValueNumber(rating) ? <StarsProgress rating={rating} /> : null}
      {text ? (
        <Text fontSize="xs" numberOfLines={limitText ? 4 : undefined} m={0}>
          {text}
        </Text>
      ) : null}
      {/* A recycled card must not keep another review's translation. */}
      {translatable && isString(id) ? <Translatable key={id} id={id} /> : null}
    </Box>
  );
}

CardReview.Skeleton = CardReviewSkeleton;
