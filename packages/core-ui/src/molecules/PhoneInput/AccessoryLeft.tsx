/*
 * Draws the flag, dial code and arrow as one button, with a thin line after it that is not part of
 * the press area.
 */
import { Box } from '../../atoms/Box';
import { PressableColor } from '../../atoms/PressableColor';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';
import { CountryFlag } from './CountryFlag';
import type { PhoneCountry } from './usePhoneInput';

interface Props {
  onPress: () => void;
  /**
   * Undefined while no country is known; then only the arrow is left and the spoken label is
   * empty. Otherwise the label joins what exists: a title "Ireland" with the prefix "+353" reads
   * "Ireland +353", and a missing half leaves no stray space.
   */
  selectedItem?: PhoneCountry;
}

/** The button inside the field that shows the dial code and opens the list of countries. */
export const AccessoryLeft = ({ onPress, selectedItem }: Props) => (
  <Row tall align="center">
    <PressableColor
      onPress={onPress}
      accessibilityLabel={[selectedItem?.title, selectedItem?.prefix].filter(Boolean).join(' ')}
      testID={testID.order.phoneCode}
      tall
      justify="center"
    >
      <Row align="center" gap="s6" pr="s8">
        <CountryFlag uri={selectedItem?.flag} />
        {selectedItem && (
          <Text fontSize="xs" fontWeight="medium" m={0}>
            {selectedItem.prefix}
          </Text>
        )}
        <Svg name="arrow-down" />
      </Row>
    </PressableColor>
    <Box w="s1" h="s30" bg="inputBorder" />
  </Row>
);
