import { Config } from 'core-config';
import { Text, View } from 'react-native';

export default function App() {
  return (
    <View>
      <Text>{Config.APP}</Text>
    </View>
  );
}
