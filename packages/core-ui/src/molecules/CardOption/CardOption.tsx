import { useTranslation } from 'core-hooks';
import { Device, type FontSize, spacing } from 'core-theme';
import { formatCurrency } from 'core-utils';
import { type ReactNode, useId } from 'react';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableColor } from '../../atoms/PressableColor';
import { Radio } from '../../atoms/Radio';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { Text } from '../../atoms/Text';
import { PlatformPressable } from '../../styling/PlatformPressable';
import { CardOptionAddress } from './CardOptionAddress';
import { CardOptionSkeleton } from './CardOptionSkeleton';

interface Props {
  name?: string | null;
  description?: string | null;
  hideDescription?: boolean;
  titleFontSize?: FontSize;
  amount?: number | null;
  currency?: string | null;
  distance?: string;
  /** Address of the option's logo. */
  iconName?: string | null;
  /** Stands in the logo's place when there is no logo. */
  customIcon?: ReactNode;
  hideIcon?: boolean;
  hideRadio?: boolean;
  isSelected?: boolean;
  /** The choice is on its way to the server. */
  isFetching?: boolean;
  onPress?: () => void;
  /** Above the row. */
  action?: ReactNode;
  /** Below the description. */
  pickupPointInfo?: ReactNode;
  /** Below the row. */
  children?: ReactNode;
  testID?: string;
}

const Shimmer = () => (
  <Box absolute inset={0}>
    <Skeleton>
      <Box wide tall />
    </Skeleton>
  </Box>
);

function Logo({ iconName, customIcon, hasMargin }: Pick<Props, 'iconName' | 'customIcon'> & { hasMargin: boolean }) {
  return (
    <Box w="s30" h="s22" ml={hasMargin ? 's20' : 's0'}>
      {iconName ? (
        <Box w="s30" h="s22" bg="backgroundLight">
          <Image source={iconName} width="s30" height="s22" contentFit="contain" cachePolicy="disk" />
        </Box>
      ) : (
        customIcon
      )}
    </Box>
  );
}

function Price({ amount, currency, distance }: Pick<Props, 'amount' | 'currency' | 'distance'>) {
  const { t } = useTranslation();
  const price = amount === 0 ? t('general.freeOfCharge') : formatCurrency(amount, currency);
  return (
    <Box align="flex-end">
      {price ? (
        <Text fontWeight="heavy" fontSize="xs">
          {price}
        </Text>
      ) : null}
      {distance ? <Text fontSize="2xs">{distance}</Text> : null}
    </Box>
  );
}

/** One of several choices, such as a carrier or a payment method. */
export function CardOption({
  name,
  description,
  hideDescription = false,
  titleFontSize = '2xs',
  amount,
  currency,
  distance,
  iconName,
  customIcon,
  hideIcon = false,
  hideRadio = false,
  isSelected,
  isFetching = false,
  onPress,
  action,
  pickupPointInfo,
  children,
  testID,
}: Props) {
  // A press on the chosen one takes the choice back.
  const control = `${useId()}-${Boolean(isSelected)}`;
  const isDisabled = isFetching || !onPress;
  const choice = {
    accessibilityRole: hideRadio ? undefined : ('radio' as const),
    accessibilityState: {
      checked: hideRadio ? undefined : Boolean(isSelected),
      busy: isFetching,
      disabled: isDisabled,
    },
  };
  // What stands inside a control can't be reached by readers of the screen. With more in the row, its mark is the control.
  const isMarkControl = !hideRadio && Boolean(pickupPointInfo || children);
  return (
    <Box>
      {action}
      <PressableColor
        onPress={onPress}
        control={control}
        disabled={isDisabled}
        {...(isMarkControl ? { accessible: false } : choice)}
        testID={Device.selectOnlyIOS(testID)}
      >
        {isFetching && <Shimmer />}
        {/* On small phones with large text the price goes below, where it would leave no room for whole words. */}
        <Row
          wrap="wrap"
          justify="flex-end"
          pt={action ? 's8' : 's20'}
          pb="s20"
          px="s16"
          style={{ rowGap: spacing.s8 }}
          testID={Device.selectOnlyAndroid(testID)}
        >
          {!hideRadio && (
            <Box>
              {isMarkControl ? (
                <PlatformPressable
                  {...choice}
                  accessibilityLabel={name ?? undefined}
                  disabled={isDisabled}
                  onPress={onPress}
                  control={control}
                >
                  <Radio isChecked={isSelected} />
                </PlatformPressable>
              ) : (
                <Radio isChecked={isSelected} />
              )}
            </Box>
          )}
          {!hideIcon && <Logo iconName={iconName} customIcon={customIcon} hasMargin={!hideRadio} />}
          <Box flex={1} minW="40%" justify="center" px={hideIcon ? 's0' : 's20'}>
            <Text fontWeight="heavy" fontSize={titleFontSize}>
              {name}
            </Text>
            {description && !hideDescription ? (
              <Box pt="s4">
                <Text fontSize="2xs">{description}</Text>
              </Box>
            ) : null}
            {pickupPointInfo}
          </Box>
          <Price amount={amount} currency={currency} distance={distance} />
        </Row>
        {children}
      </PressableColor>
    </Box>
  );
}

CardOption.Skeleton = CardOptionSkeleton;
CardOption.CardOptionAddress = CardOptionAddress;
