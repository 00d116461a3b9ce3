/*
 * Draws a pressable heading of fixed height with a title, an optional subtitle and an arrow. While
 * loading, a skeleton takes the place of the title, and when it is only disabled the strip stays
 * empty. The arrow follows a shared value owned by the parent, so it can turn without rendering
 * the heading again.
 */
import { headingCase } from 'core-theme';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Apple } from '../../atoms/Apple';
import { ABox, Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { PressableColor } from '../../atoms/PressableColor';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';

/**
 * The strip keeps this height with a title, a skeleton or nothing inside, so what lies below does
 * not jump.
 */
export const SUBHEADING_HEIGHT = 50;

interface Props {
  title: string;
  subtitle?: string;
  onPress?: () => void;
  isLoading?: boolean;
  /**
   * Takes away the title as well as the press, and hides the strip from screen readers.
   */
  isDisabled?: boolean;
  /** How far what it heads is open, from 0 to 1: the arrow turns with it. */
  progress?: SharedValue<number>;
}

function Arrow({ progress }: Pick<Props, 'progress'>) {
  // Half open gives 0.5 * π, a quarter turn; fully open gives a half turn, so the arrow points the
  // other way. Without `progress` the angle stays 0.
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${(progress?.get() ?? 0) * Math.PI}rad` }] }));
  return (
    <ABox style={style}>
      <Svg name="arrow-top" />
    </ABox>
  );
}

const TitleSkeleton = () => (
  <Skeleton>
    <Box w={100} h={26} />
  </Skeleton>
);

export const Subheading = ({ title, subtitle, onPress, isLoading, isDisabled, progress }: Props) => (
  <Center wide h={SUBHEADING_HEIGHT} bg="background">
    <PressableColor
      wide
      tall
      align="center"
      justify="center"
      cancelable={false}
      disabled={isDisabled}
      // Without its title it is a bare strip.
      aria-hidden={isLoading || isDisabled}
      onPress={onPress}
      testID={testID.productDetail.shopTheLook}
    >
      {isLoading || isDisabled ? null : (
        <Box wide>
          <Row align="center" justify="center" gap="s10" px="s16">
            <Text flexShrink={1} fontWeight="heavy" textTransform={headingCase} numberOfLines={1} m={0}>
              {title}
            </Text>
            <Arrow progress={progress} />
          </Row>
          {subtitle ? (
            <Row justify="center">
              <Text fontSize="2xs" fontWeight="medium" color="grayBorder" m={0}>
                {subtitle}
              </Text>
            </Row>
          ) : null}
        </Box>
      )}
      {isLoading ? (
        <Apple>
          <TitleSkeleton />
        </Apple>
      ) : null}
    </PressableColor>
  </Center>
);
