import { Config } from 'core-config';
import { useFileSystem } from 'core-hooks';
import { useAppLoaderStore } from 'core-stores';
import { memo, useEffect, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

import { Box } from '../../atoms/Box';
import { SlideFilm } from './SlideFilm';
import { SlideImage } from './SlideImage';

interface Props {
  videoUrl: string;
  posterUrl: string;
  index: number;
}

/** The film's copy on this phone, or its own address when there is none. Nothing until that is settled. */
function useCached(url: string) {
  const getFile = useFileSystem();
  const [source, setSource] = useState<string>();

  useEffect(() => {
    let isWanted = true;
    getFile(url, url.split('/').pop() || 'fallback.mp4').then((file) => {
      if (isWanted) setSource(file ?? url);
    });
    return () => {
      isWanted = false;
    };
  }, [getFile, url]);

  return source;
}

export const SlideVideo = memo(function SlideVideo({ videoUrl, posterUrl, index }: Props) {
  const source = useCached(videoUrl);
  const isStill = useReducedMotion();
  const canPlay = useAppLoaderStore.use.isLoaded() && !Config.IS_E2E && !isStill;
  return (
    <Box>
      <SlideImage image={posterUrl} index={index} />
      {source && canPlay ? <SlideFilm key={source} source={source} url={videoUrl} index={index} /> : null}
    </Box>
  );
});
