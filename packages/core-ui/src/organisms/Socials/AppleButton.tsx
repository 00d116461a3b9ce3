import { byBrand } from 'core-config';
import { radii } from 'core-theme';
import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from 'expo-apple-authentication';

interface Props {
  /** Apple's button has no such state. It looks fainter. */
  isDisabled: boolean;
  onPress: () => void;
}

/** Apple allows its sign-in behind its own button only, which also brings its own words. */
export const AppleButton = ({ isDisabled, onPress }: Props) => (
  <AppleAuthenticationButton
    buttonType={AppleAuthenticationButtonType.SIGN_IN}
    buttonStyle={AppleAuthenticationButtonStyle.WHITE_OUTLINE}
    cornerRadius={byBrand({ trovana: radii.r0, lumisse: radii.r8 })}
    style={{ height: 48, borderColor: 'black', opacity: isDisabled ? 0.4 : 1 }}
    onPress={onPress}
  />
);
