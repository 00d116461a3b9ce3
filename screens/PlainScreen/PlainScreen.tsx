import { useRoute } from '@react-navigation/native';
import { useSafeGoBack } from 'core-hooks';
import { Box, ScrollView, Text, TopNavigation } from 'core-ui';

/** Stands where a screen's own component comes later: its route, header and parameters already work. */
export function PlainScreen() {
  const { name, params } = useRoute();
  const goBack = useSafeGoBack();
  return (
    <Box flex={1} bg="background">
      <TopNavigation title={name} divider accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />} />
      <ScrollView>
        <Box p="s16" gap="s8">
          {Object.entries(params ?? {}).map(([key, value]) => (
            <Text key={key} fontSize="xs" color="textBody">
              {`${key}: ${typeof value === 'object' ? JSON.stringify(value) : value}`}
            </Text>
          ))}
        </Box>
      </ScrollView>
    </Box>
  );
}
