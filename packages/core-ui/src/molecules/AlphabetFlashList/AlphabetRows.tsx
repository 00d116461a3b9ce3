import type { ReactNode } from 'react';

import { ABox, Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { useAlphabetFlashListState } from './geometry';
import type { Named, SectionHeader } from './sections';

export function AlphabetListSectionHeader({ character }: Pick<SectionHeader, 'character'>) {
  const { sectionHeaderHeight } = useAlphabetFlashListState();
  return (
    <ABox h={sectionHeaderHeight} justify="center" bg="background" pr="s25">
      <Box tall bg="backgroundLight" justify="center" borderBottomWidth="s1" borderBottomColor="divider.light">
        <Box absolute left={0} w="s15" h="s1" bg="primary.base" />
        <Box pl="s25">
          <Text fontSize="md" fontWeight="heavy" m={0} accessibilityRole="header">
            {character}
          </Text>
        </Box>
      </Box>
    </ABox>
  );
}

export function AlphabetListItem({ name, children }: Named & { children?: ReactNode }) {
  const { sectionItemHeight } = useAlphabetFlashListState();
  return (
    <Box h={sectionItemHeight} pl="s10" mx="s16" justify="center">
      {children ?? <Text m={0}>{name}</Text>}
    </Box>
  );
}
