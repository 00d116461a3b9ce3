import { useTranslation } from 'core-hooks';
import { headingCase } from 'core-theme';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

type Field = string | null;

interface Props {
  alias?: Field;
  firstName?: Field;
  lastName?: Field;
  street?: Field;
  /** Some addresses have it in their street. */
  streetNumber?: Field;
  postcode?: Field;
  city?: Field;
  country?: { name?: Field } | null;
  phone?: Field;
  hideAlias?: boolean;
  testID?: string;
}

const Line = ({ children }: { children?: Field }) =>
  children ? (
    <Text fontSize="2xs" color="textBody" lineHeight="s18" m={0}>
      {children}
    </Text>
  ) : null;

export function AddressInfo({ hideAlias = false, testID, ...address }: Props) {
  const { alias, firstName, lastName, street, streetNumber, postcode, city, country, phone } = address;
  return (
    <Row wide align="center" testID={testID}>
      <Box flexShrink={1}>
        {!hideAlias && alias ? (
          <Text fontSize="2xs" fontWeight="heavy" color="textPrimary" m={0} textTransform={headingCase}>
            {alias}
          </Text>
        ) : null}
        <Box pt="s4" gap="s2">
          <Row gap="s4" wrap="wrap">
            <Line>{firstName}</Line>
            <Line>{lastName}</Line>
          </Row>
          <Line>{street && streetNumber ? `${street} ${streetNumber}` : street}</Line>
          {postcode && city ? (
            <Row gap="s4" wrap="wrap">
              <Line>{postcode}</Line>
              <Line>{city}</Line>
            </Row>
          ) : null}
          <Line>{country?.name}</Line>
          <Line>{phone}</Line>
        </Box>
      </Box>
    </Row>
  );
}

AddressInfo.EmptyAddress = function EmptyAddress() {
  const { t } = useTranslation();
  return (
    <Row wide align="center">
      <Box gap="s2" flexShrink={1}>
        <Line>{t('screens.myAddress.addAddress')}</Line>
      </Box>
    </Row>
  );
};
