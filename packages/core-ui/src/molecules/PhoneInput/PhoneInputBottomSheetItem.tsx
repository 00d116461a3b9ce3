/*
 * Draws one country of the list, with its flag and name, and reports its ISO code when pressed. It
 * keeps no selection of its own: `isSelected` comes from the list.
 */
import { PressableColor } from '../../atoms/PressableColor';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';
import { CountryFlag } from './CountryFlag';
import type { PhoneCountry } from './usePhoneInput';

interface Props extends Pick<PhoneCountry, 'countryIsoCode' | 'flag' | 'name'> {
  isSelected: boolean;
  /**
   * Called only with a code that isn't empty; pressing a country without one does nothing.
   */
  onSelectItem: (countryIsoCode: string) => void;
}

export const PhoneInputBottomSheetItem = ({ countryIsoCode, flag, name, isSelected, onSelectItem }: Props) => (
  <PressableColor
    wide
    isSelected={isSelected}
    onPress={() => countryIsoCode && onSelectItem(countryIsoCode)}
    testID={testID.order.phoneCodeItem}
  >
    <Row h="s50" px="s16" gap="s12" align="center">
      <CountryFlag uri={flag} />
      <Text fontSize="xs" m={0}>
        {name}
      </Text>
    </Row>
  </PressableColor>
);
