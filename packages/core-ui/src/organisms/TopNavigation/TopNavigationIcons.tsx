import { useTranslation } from 'core-hooks';
import { type Color, getColor, spacing, useTheme } from 'core-theme';
import type { ComponentProps } from 'react';
import type { ViewStyle } from 'react-native';

import { Android } from '../../atoms/Android';
import { Apple } from '../../atoms/Apple';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { PressableRipple } from '../../atoms/PressableRipple';
import { Svg } from '../../atoms/Svg';
import { testID } from '../../testID';

interface IconButtonProps extends ComponentProps<typeof Svg> {
  onPress?: () => void;
  /** The colour behind the icon. */
  surface?: Color;
  testID?: string;
  accessibilityLabel?: string;
  control?: string;
}

type Props = Partial<IconButtonProps>;

function IconButton({ onPress, surface, testID: id, accessibilityLabel, control, ...icon }: IconButtonProps) {
  const theme = useTheme();
  const style: ViewStyle = {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.s12,
    backgroundColor: surface && getColor(theme, surface),
  };
  const button = { onPress, hitSlop: 4, style, accessibilityLabel, testID: id, control };
  return (
    <>
      <Apple>
        <PressableOpacity opacityStrength="high" {...button}>
          <Svg {...icon} />
        </PressableOpacity>
      </Apple>
      <Android>
        <PressableRipple {...button}>
          <Svg {...icon} />
        </PressableRipple>
      </Android>
    </>
  );
}

export function BackArrowIcon(props: Props) {
  const { t } = useTranslation();
  return (
    <IconButton
      name="arrow-left"
      // Page after page, as quickly as one likes.
      control="back"
      testID={testID.general.back}
      accessibilityLabel={t('general.back')}
      {...props}
    />
  );
}

export function CloseIcon(props: Props) {
  const { t } = useTranslation();
  return <IconButton name="close" testID={testID.general.close} accessibilityLabel={t('general.close')} {...props} />;
}

export function ShareIcon(props: Props) {
  const { t } = useTranslation();
  return <IconButton name="share" testID={testID.general.share} accessibilityLabel={t('general.share')} {...props} />;
}

export function PlusIcon(props: Props) {
  const { t } = useTranslation();
  return <IconButton name="plus" testID={testID.general.share} accessibilityLabel={t('general.add')} {...props} />;
}
