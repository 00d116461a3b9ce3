import { Box } from '../Box';
import { Svg } from '../Svg';
import { Text } from '../Text';
import { TextInput } from './TextInput';

export default () => (
  <Box gap="s16">
    <TextInput label="First name" name="firstName" placeholder="Alex" />
    <TextInput label="Last name" defaultValue="Nováková" />
    <TextInput label="E-mail" value="alex@example" error="Enter a valid e-mail address." />
    <TextInput label="City" isFocused placeholder="Start typing" />
    <TextInput label="Country" value="Czechia" isDisabled />
    <TextInput label="Size" value="EU 42" editable={false} caretHidden accessoryRight={<Svg name="arrow-down" />} />
    <TextInput
      label="Phone"
      value="601 123 456"
      accessoryLeftPadding={84}
      accessoryLeft={<Text m={0}>+420 ▾</Text>}
      keyboardType="number-pad"
    />
    <TextInput placeholder="Search" accessoryLeft={<Svg name="minifying-glass" />} />
    <TextInput label="Note" multiline defaultValue={'Two lines\nof text'} />
  </Box>
);
