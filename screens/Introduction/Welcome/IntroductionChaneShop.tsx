import type { Color } from 'core-theme';
import { Box, PressableOpacity, Row, Svg, type shopFlags, Text } from 'core-ui';

interface Props {
  hasShop: boolean;
  countryName?: string | null;
  currency?: string | null;
  icon?: (typeof shopFlags)[string];
  color: Color;
  onPress: () => void;
}

/** The country shop that the shopper is in; a press leads to the others. It keeps its place while there is none. */
export const IntroductionChangeShop = ({ hasShop, countryName, currency, icon, color, onPress }: Props) => (
  <Row h="s30" align="center">
    {hasShop && (
      <PressableOpacity onPress={onPress} hitSlop={12}>
        <Row align="center" gap="s8">
          {icon && <Svg name={icon} size="s20" />}
          <Text fontWeight="heavy" textDecoration="underline" color={color} m={0}>
            {`${countryName} (${currency})`}
          </Text>
          <Box pt="s2">
            <Svg name="arrow-down" color={color} size="s12" />
          </Box>
        </Row>
      </PressableOpacity>
    )}
  </Row>
);
