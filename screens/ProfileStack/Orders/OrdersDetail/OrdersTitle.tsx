import type { Color } from 'core-theme';
import { Divider, Text } from 'core-ui';

export const OrdersTitle = ({ title, color }: { title: string; color?: Color }) => (
  <>
    <Text
      px="s16"
      pt="s28"
      pb="s8"
      m={0}
      fontWeight="heavy"
      textTransform="uppercase"
      color={color}
      accessibilityRole="header"
    >
      {title}
    </Text>
    <Divider />
  </>
);
