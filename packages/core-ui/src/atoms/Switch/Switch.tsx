import { Device, useTheme } from 'core-theme';
import { Platform, Switch as PlatformSwitch, type SwitchProps } from 'react-native';

interface Props extends Pick<SwitchProps, 'value' | 'onValueChange' | 'testID' | 'accessible' | 'accessibilityLabel'> {
  isDisabled?: boolean;
}

/** On phones a switch in a row keeps its touches by itself. In browsers they would press the row as well. */
const keepTouches = Platform.OS === 'web' && {
  onStartShouldSetResponder: () => true,
  onClick: (event: { stopPropagation: () => void }) => event.stopPropagation(),
};

const size = Device.isApple && { transform: [{ scale: 0.9 }] };

/** Shows the value that it is given and keeps none of its own. */
export function Switch({ value = false, isDisabled, ...props }: Props) {
  const { inputBorder, primary, singletons } = useTheme().colors;
  // Browsers ask for the colour of a switched-on thumb apart from the other.
  const browserProps: object = { activeThumbColor: singletons.white, ...keepTouches };
  return (
    <PlatformSwitch
      value={value}
      disabled={isDisabled}
      trackColor={{ false: inputBorder, true: primary.base }}
      thumbColor={singletons.white}
      ios_backgroundColor={inputBorder}
      style={size}
      hitSlop={8}
      {...browserProps}
      {...props}
    />
  );
}
