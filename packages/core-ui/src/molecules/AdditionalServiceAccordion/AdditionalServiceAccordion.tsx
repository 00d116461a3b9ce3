import type { AdditionalServiceDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { formatCurrency } from 'core-utils';

import { Box } from '../../atoms/Box';
import { PressableColor } from '../../atoms/PressableColor';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Switch } from '../../atoms/Switch';
import { Text } from '../../atoms/Text';
import { Unfolding, useFold } from '../../atoms/Unfolding';
import { testID } from '../../testID';
import { Markdown } from '../Markdown';
import { useUpdateAdditionalService } from './useUpdateAdditionalService';

interface Props {
  additionalService: AdditionalServiceDataFragment;
  /** Only shows the service: it can no longer be chosen. */
  disabled?: boolean;
}

/** A paid extra of the order, such as a longer guarantee. */
export function AdditionalServiceAccordion({ additionalService, disabled = false }: Props) {
  const { t } = useTranslation();
  const { onChange } = useUpdateAdditionalService();
  const { toggle, ...fold } = useFold();
  const { id, name, type, description, price, inCart } = additionalService;
  const typeName = type?.name ?? '';

  return (
    <Box>
      <PressableColor onPress={toggle} accessible={false} testID={testID.cart.additionalService(typeName)}>
        <Row wide align="center" px="s16" py="s20">
          <Box pr="s20">
            <Svg name={typeName === 'GUARANTEE_60' ? 'hand' : 'quarantee'} />
          </Box>
          <Box flex={1} gap="s4">
            <Text fontWeight="heavy" fontSize="2xs">
              {name}
            </Text>
            {/* The way for readers of the screen: they could not reach the switch in one single row. */}
            <PressableOpacity
              onPress={toggle}
              accessibilityLabel={[t('general.moreInfo'), name].filter(Boolean).join(', ')}
              accessibilityState={{ expanded: fold.isOpen }}
              alignSelf="flex-start"
            >
              <Text fontSize="2xs" textDecoration="underline">
                {t('general.moreInfo')}
              </Text>
            </PressableOpacity>
          </Box>
          <Box align="flex-end" gap="s4">
            {!disabled && (
              <Switch
                value={inCart ?? false}
                onValueChange={id ? onChange(id) : undefined}
                accessible
                accessibilityLabel={name ?? undefined}
                testID={testID.cart.additionalServiceSwitch(typeName)}
              />
            )}
            <Text fontWeight="heavy" fontSize="xs">
              {formatCurrency(price?.amount, price?.currency)}
            </Text>
          </Box>
        </Row>
      </PressableColor>
      <Unfolding {...fold}>
        <Box bg="surface.light" px="s16" py="s12" minH="s100">
          <Markdown>{description ?? ''}</Markdown>
        </Box>
      </Unfolding>
    </Box>
  );
}
