import type { Spacing } from 'core-theme';
import { headingCase } from 'core-theme';

import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Switch } from '../../atoms/Switch';
import { Text } from '../../atoms/Text';
import { Link } from '../Link';

interface Props {
  title: string;
  info: string;
  isActive: boolean;
  isEnabled: boolean;
  onActivatedChange: (isActive: boolean) => void;
  /** Leads to the editor of the saved values. */
  subtitle: string;
  onPress: () => void;
  /** Room at the end of the link. */
  pr?: Spacing;
  showTopDivider?: boolean;
}

/** Filters by what the customer has saved with their account. */
export function FiltersManager({
  title,
  info,
  isActive,
  isEnabled,
  onActivatedChange,
  subtitle,
  onPress,
  pr,
  showTopDivider = false,
}: Props) {
  return (
    <Box>
      {showTopDivider && <Divider />}
      <Box bg="backgroundLight" px="s16" py="s24" gap="s8">
        <Row align="center" gap="s8">
          <Svg
            name="hearth-small"
            color={isActive ? 'status.error' : 'primary.base'}
            fillRule={isActive ? 'nonzero' : 'evenodd'}
          />
          <Text flex={1} fontSize="xs" fontWeight="medium" color="textBody" textTransform={headingCase} m={0}>
            {title}
          </Text>
          <Switch
            value={isActive}
            isDisabled={!isEnabled}
            onValueChange={onActivatedChange}
            accessible
            accessibilityLabel={title}
          />
        </Row>
        <Text fontSize="2xs" m={0}>
          {info}
        </Text>
      </Box>
      <Divider />
      <Box bg="surface.light" pr={pr}>
        <Link
          title={subtitle}
          spacingX="s16"
          onPress={onPress}
          accessoryRight={<Svg name="arrow-right" color="textSecondary" />}
        />
      </Box>
    </Box>
  );
}
