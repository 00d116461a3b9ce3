import { Config } from 'core-config';
import { radii } from 'core-theme';
import {
  AppleAuthenticationButton,
  AppleAuthenticationButtonStyle,
  AppleAuthenticationButtonType,
} from 'expo-apple-authentication';

/** Apple allows its sign-in behind its own button only, which also brings its own words. */
export const AppleButton = ({ onPress }: { onPress: () => void }) => (
  <AppleAuthenticationButton
    buttonType={AppleAuthenticationButtonType.SIGN_IN}
    buttonStyle={AppleAuthenticationButtonStyle.WHITE_OUTLINE}
    cornerRadius={Config.IS_TROVANA ? radii.r0 : radii.r8}
    style={{ height: 48, borderColor: 'black' }}
    onPress={onPress}
  />
);
