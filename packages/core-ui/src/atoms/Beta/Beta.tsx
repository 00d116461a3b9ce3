import { getColor, useTheme } from 'core-theme';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { Center } from '../Center';
import { Text } from '../Text';

export function Beta({ isActive = false }: { isActive?: boolean }) {
  const theme = useTheme();
  return (
    <Center py="s2" px="s12" borderWidth="s1" borderColor={isActive ? 'primary.base' : 'transparent'} overflow="hidden">
      {!isActive && (
        <LinearGradient
          style={StyleSheet.absoluteFill}
          colors={[getColor(theme, 'divider.light'), '#d7d7d7']}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
        />
      )}
      <Text fontSize="3xs" fontFamily="orvek" m={0}>
        BETA
      </Text>
    </Center>
  );
}
