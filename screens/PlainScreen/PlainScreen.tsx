import { useRoute } from '@react-navigation/native';
import { Box, Screen, ScrollView, Text } from 'core-ui';

/** Stands where a screen's own component comes later: its route, header and parameters already work. */
export function PlainScreen() {
  const { name, params } = useRoute();
  return (
    <Screen title={name}>
      <ScrollView>
        <Box p="s16" gap="s8">
          {Object.entries(params ?? {}).map(([key, value]) => (
            <Text key={key} fontSize="xs" color="textBody">
              {`${key}: ${typeof value === 'object' ? JSON.stringify(value) : value}`}
            </Text>
          ))}
        </Box>
      </ScrollView>
    </Screen>
  );
}
