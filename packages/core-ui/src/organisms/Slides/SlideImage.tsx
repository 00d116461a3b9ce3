import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { testID } from '../../testID';
import { IMAGE_OFFSET, MEDIA_HEIGHT } from './sizes';

interface Props {
  image?: string | null;
  index: number;
}

export const SlideImage = ({ image, index }: Props) => (
  <Box h={MEDIA_HEIGHT} bg="backgroundLight">
    {image ? (
      <Image
        source={image}
        recyclingKey={image}
        width="100%"
        height={MEDIA_HEIGHT}
        style={{ top: -IMAGE_OFFSET }}
        testID={testID.home.carousel(index)}
      />
    ) : null}
  </Box>
);
