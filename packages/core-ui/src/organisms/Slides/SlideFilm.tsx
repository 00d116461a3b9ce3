import { useIsFocused } from '@react-navigation/native';

import { Film, useFilm } from '../../atoms/Film';
import { testID } from '../../testID';
import { IMAGE_OFFSET, MEDIA_HEIGHT } from './sizes';

interface Props {
  /** What is played: a file on the phone or an address. */
  source: string;
  /** The film's own address. */
  url: string;
  index: number;
}

export function SlideFilm({ source, url, index }: Props) {
  const player = useFilm(source, { url, isOn: useIsFocused() });
  return (
    <Film
      player={player}
      top={-IMAGE_OFFSET}
      left={0}
      right={0}
      h={MEDIA_HEIGHT}
      testID={testID.home.carousel(index)}
    />
  );
}
