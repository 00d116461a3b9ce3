import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { RaffleBarStatus } from '../../molecules/RaffleBarStatus';
import { RaffleInfo } from '../../molecules/RaffleInfo';
import type { ReleaseCardData } from './releaseCardData';

const IMAGE_HEIGHT = 232;

/** A limited release in a list. What is over, or of unknown state, is dimmed. */
export function Card({
  id,
  title,
  subtitle,
  value,
  currency,
  image,
  status,
  closedAt,
  onPress,
}: ReleaseCardData & { onPress: () => void }) {
  const isOver = !status || status === 'CLOSED';
  return (
    <PressableOpacity opacityStrength="low" onPress={onPress}>
      <Box wide opacity={isOver ? 0.5 : 1}>
        <Box h={IMAGE_HEIGHT} bg="backgroundLight">
          {image && <Image source={image} recyclingKey={image} width="100%" height={IMAGE_HEIGHT} />}
        </Box>
        <Box pt="s22">
          <RaffleInfo title={title} subtitle={subtitle} value={value} currency={currency} />
        </Box>
      </Box>
      {closedAt && status && (
        <Box absolute left={0} right={0} top={IMAGE_HEIGHT - 12} align="center">
          <RaffleBarStatus date={closedAt} status={status} id={id} />
        </Box>
      )}
    </PressableOpacity>
  );
}
