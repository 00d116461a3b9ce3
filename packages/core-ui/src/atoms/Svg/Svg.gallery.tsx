import type { Spacing } from 'core-theme';

import { Box } from '../Box';
import { Center } from '../Center';
import { Row } from '../Row';
import { Text } from '../Text';
import { type IconName, Icons } from './Icons';
import { Svg } from './Svg';

const names = Object.keys(Icons) as IconName[];

/** These are far larger than the others: here they are shown by themselves. */
const WIDE: IconName[] = ['benefit-curve', 'curve', 'line', 'logo-line', 'thankYou', 'trovanaLogo', 'vip-curve'];

/** Shown in the sizes in which the app draws them. */
const sizes: Partial<Record<IconName, Spacing>> = {
  'benefit-car': 's28',
  'benefit-gift': 's28',
  'benefit-sneaker': 's28',
  trovanaLogo: 's74',
};

/** Without a colour of the caller these have white parts, or nothing at all. */
const TABS = /light|rounded|^trovana$/;

export default () => (
  <Box gap="s16" m={-16} p="s16" bg="#b9c4cf">
    <Row wrap="wrap" gap="s8">
      {names
        .filter((name) => !WIDE.includes(name))
        .map((name) => (
          <Center key={name} w={83} minH="s64" gap="s4">
            <Center h={name === 'adidas' ? 's48' : undefined} w={name === 'adidas' ? 's48' : undefined}>
              <Svg name={name} size={sizes[name]} color={TABS.test(name) ? 'bottomTab.active' : undefined} />
            </Center>
            <Text fontSize="4xs" m={0} numberOfLines={1}>
              {name}
            </Text>
          </Center>
        ))}
    </Row>
    {WIDE.map((name) => (
      <Box key={name} overflow="hidden">
        <Text fontSize="4xs">{name}</Text>
        <Svg name={name} size={sizes[name]} />
      </Box>
    ))}
  </Box>
);
