import { spacing } from 'core-theme';
import { ABox, Box, Flags, Link, Skeleton } from 'core-ui';
import { FadeIn, FadeOut } from 'react-native-reanimated';

import type { Country } from './useChooseCountry';

interface Props extends Country {
  onPress: () => void;
  /** The shop is being asked. */
  isLoading: boolean;
}

export const CountryAlphabetListItem = ({ isoCode, name, onPress, isLoading }: Props) => (
  <Box pr="s25">
    <Link
      pressable="color"
      spacingX="s16"
      justify="flex-start"
      title={name}
      accessoryLeft={
        <Box mr="s12">
          <Flags id={isoCode} width={spacing.s30} height={spacing.s20} />
        </Box>
      }
      onPress={onPress}
    />
    {isLoading && (
      <ABox absolute inset={0} entering={FadeIn} exiting={FadeOut}>
        <Skeleton>
          <Box wide tall />
        </Skeleton>
      </ABox>
    )}
  </Box>
);
