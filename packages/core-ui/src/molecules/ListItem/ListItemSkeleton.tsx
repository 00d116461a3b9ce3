/*
 * Draws a placeholder with a row's vertical padding and corners while the content is awaited. The
 * height comes from `type` unless it is given outright: 'title-description' makes the content 42
 * high, and an explicit `height` wins over that.
 */
import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { getBorderRadius, ListItemRoundness } from './roundness';

/**
 * Its keys are also the permitted values of `type`, so a new shape needs only an entry here.
 */
const HEIGHTS = { title: 20, 'title-description': 42 };

interface Props {
  type?: keyof typeof HEIGHTS;
  /** Of the content, without the room around it. */
  height?: number;
  /**
   * Rounds all corners by default, unlike a `ListItem`, which starts out square.
   */
  roundness?: ListItemRoundness;
  accessoryLeft?: ReactNode;
}

export const ListItemSkeleton = ({
  type = 'title',
  height = HEIGHTS[type],
  roundness = ListItemRoundness.ALL,
  accessoryLeft,
}: Props) => (
  <Box wide overflow="hidden" style={getBorderRadius(roundness)}>
    <Skeleton type="dark">
      <Box wide py="s12">
        <Row align="center">
          {accessoryLeft}
          <Box h={height} />
        </Row>
      </Box>
    </Skeleton>
  </Box>
);
