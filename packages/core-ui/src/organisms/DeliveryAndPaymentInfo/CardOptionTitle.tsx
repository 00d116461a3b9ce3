import { headingCase } from 'core-theme';

import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';

export const CardOptionTitle = ({ title }: { title: string }) => (
  <Row align="center" px="s16" pt="s16">
    <Text flex={1} fontSize="xs" fontWeight="heavy" m={0} textTransform={headingCase}>
      {title}
    </Text>
    <Svg name="arrow-right" size="s16" />
  </Row>
);
