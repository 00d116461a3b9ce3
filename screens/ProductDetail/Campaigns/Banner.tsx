import { Box, Col, PressableColor, Row } from 'core-ui';
import type { ComponentProps, ReactNode } from 'react';

interface Props extends Pick<ComponentProps<typeof PressableColor>, 'onPress' | 'accessibilityState'> {
  accessoryLeft?: ReactNode;
  accessoryRight?: ReactNode;
  /** The lines of its header, which takes the press. */
  children: ReactNode;
  /** What unfolds below it. */
  panel?: ReactNode;
}

/** A framed row. */
export const Banner = ({ accessoryLeft, accessoryRight, children, panel, ...press }: Props) => (
  <Box borderWidth="s1" borderColor="primary.base">
    <PressableColor wide {...press}>
      <Row wide minH="s48" align="center" gap="s12" px="s12" py="s10">
        {accessoryLeft}
        <Col flex={1}>{children}</Col>
        {accessoryRight}
      </Row>
    </PressableColor>
    {panel}
  </Box>
);
