import { memo } from 'react';
import type { ViewProps } from 'react-native';
import { GestureDetector, type GestureType } from 'react-native-gesture-handler';

import { ABox, Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { useAlphabetFlashListState } from './geometry';

const Character = memo(function Character({ character, height }: { character: string; height: number }) {
  return (
    <Box h={height} flexShrink={1} align="center" justify="center">
      <Text fontSize="4xs" color="backgroundDark" m={0}>
        {character}
      </Text>
    </Box>
  );
});

interface Props extends Pick<ViewProps, 'onLayout'> {
  characters: readonly string[];
  gesture: GestureType;
}

/** The rail of letters. They move together on small phones. Readers of the screen have the headers in the list. */
export function AlphabetCharacters({ characters, gesture, onLayout }: Props) {
  const { characterHeight } = useAlphabetFlashListState();
  return (
    <Box
      absolute
      right="s6"
      top={0}
      bottom={0}
      align="center"
      justify="center"
      zIndex="z50"
      pointerEvents="box-none"
      aria-hidden
    >
      <GestureDetector gesture={gesture}>
        <ABox px="s6" mx={-6} flexShrink={1} collapsable={false} onLayout={onLayout}>
          {characters.map((character) => (
            <Character key={character} character={character} height={characterHeight} />
          ))}
        </ABox>
      </GestureDetector>
    </Box>
  );
}
