import { Logger } from 'core-utils';
import { Image } from 'react-native';
import { Box } from '../Box';
import { getFlagByDollarCode } from './lookup';

type Props = {
  /** An upper-case ISO 3166-1 alpha-2 code. */
  id: string;
  width?: number;
  height?: number;
  /** Factor on both sides. */
  size?: number;
};

export function Flags({ id, width = 16, height = 12, size = 1 }: Props) {
  const Flag = getFlagByDollarCode(id);
  const box = { width: width * size, height: height * size };

  if (Flag === null) Logger.sentry.captureMessage(`Flag not found for ${id}`);

  return (
    <Box
      borderWidth="s1"
      borderColor="grayLightBorder"
      borderRadius="r2"
      align="center"
      justify="center"
      style={{ overflow: 'hidden' }}
    >
      {typeof Flag === 'function' ? <Flag {...box} /> : <Image source={Flag ?? undefined} style={box} />}
    </Box>
  );
}
