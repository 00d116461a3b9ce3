import { Divider, Row, Text } from 'core-ui';

interface Props {
  title?: string | null;
  value?: string;
  isBold?: boolean;
}

export const OrdersSectionTitle = ({ title, value, isBold = true }: Props) => (
  <>
    <Row wide bg="surface.light" p="s16" gap="s16" justify="space-between" align="center">
      <Text flexShrink={1} m={0}>
        {title}
      </Text>
      {value ? (
        <Text fontWeight={isBold ? 'heavy' : 'regular'} m={0}>
          {value}
        </Text>
      ) : null}
    </Row>
    <Divider />
  </>
);
