import { memo } from 'react';

import { Box } from '../../atoms/Box';
import { Film } from './Film';
import { SlideImage } from './SlideImage';

interface Props {
  videoUrl: string;
  posterUrl: string;
  index: number;
}

export const SlideVideo = memo(function SlideVideo({ videoUrl, posterUrl, index }: Props) {
  return (
    <Box>
      <SlideImage image={posterUrl} index={index} />
      <Film key={videoUrl} source={videoUrl} url={videoUrl} index={index} />
    </Box>
  );
});
