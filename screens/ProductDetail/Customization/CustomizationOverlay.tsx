import { toScaleFont } from 'core-theme';
import { Box, Center, Row, Text, type TextProps } from 'core-ui';
import { isString } from 'core-utils';
import { useWindowDimensions } from 'react-native';

const NAME_SIZE = toScaleFont(20);
const NUMBER_SIZE = (NAME_SIZE * 16) / 3;

interface Props {
  /** The name. */
  text: string | null;
  number: string | null;
}

/** The letters lie on a picture: they keep their size whatever the phone's text size is. */
const Print = ({ fontSize, ...props }: TextProps & { fontSize: number }) => (
  <Text
    fontFamily="orvek"
    fontSize={fontSize}
    lineHeight={fontSize}
    textAlign="center"
    textTransform="uppercase"
    allowFontScaling={false}
    m={0}
    // Room for accents, which iPhones would cut off above so low a line.
    pt={0.25 * fontSize}
    mt={-0.25 * fontSize}
    style={{ color: '#DBDCE3' }}
    {...props}
  />
);

/** The print on the back of a jersey, over its picture. */
export function CustomizationOverlay({ text, number }: Props) {
  const { width } = useWindowDimensions();
  return (
    <Box absolute inset={0} pointerEvents="none">
      <Center flex={1} pb={40}>
        {isString(text) ? (
          <Row wrap="wrap" justify="center" maxW={width * 0.22}>
            <Print fontSize={NAME_SIZE}>{text}</Print>
          </Row>
        ) : null}
        {isString(number) ? <Print fontSize={NUMBER_SIZE}>{number}</Print> : null}
      </Center>
    </Box>
  );
}
