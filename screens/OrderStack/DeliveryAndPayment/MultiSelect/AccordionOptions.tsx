import type { PickupPointDataFragment } from 'core-api';
import { ABox, Box, CardOption, type CardOptionItem, Divider } from 'core-ui';
import { compositionKey } from 'core-utils';
import { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { OptionsTitle } from '../OptionsTitle';
import { useOpenCountrySelect } from '../useOpenCountrySelect';
import { AccordionOption } from './AccordionOption';
import { createKey, type Section } from './keys';
import { useMultiSelectState } from './MultiSelectProvider';
import { useCarrier } from './useCarrier';
import { usePayment } from './usePayment';

const SKELETONS = { carrier: 5, payment: 3, countries: 1 };

const AccordionOptionSkeleton = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => (
    <Box key={compositionKey('skeleton', index)}>
      <CardOption.Skeleton />
      <Divider />
    </Box>
  ));

function AccordionOptionsTitle({ title, variant, chosenId }: { title: string; variant: Section; chosenId?: string }) {
  const dropCarrier = useCarrier();
  const dropPayment = usePayment();
  const openCountries = useOpenCountrySelect();
  const edit = {
    carrier: (id: string) => void dropCarrier({ id, isSelected: true }),
    payment: (id: string) => void dropPayment({ id, isSelected: true }),
    countries: openCountries,
  }[variant];
  return <OptionsTitle title={title} edit={chosenId ? () => edit(chosenId) : undefined} />;
}

export interface OptionSection {
  title: string;
  variant: Section;
  options: CardOptionItem[];
}

interface Props extends OptionSection {
  selectedPickupPoint?: PickupPointDataFragment | null;
}

/** Offers all its options, and only the chosen one once there is one. */
export function AccordionOptions({ title, variant, options, selectedPickupPoint }: Props) {
  const { selected, fetching, isLoading } = useMultiSelectState();
  if (variant === 'payment' && selected.length === 0) return null;

  const chosen = options.filter(({ id }) => selected.includes(createKey(variant, id)));
  const shown = chosen.length > 0 ? chosen : options;
  const isWaiting = isLoading.includes(variant) || options.length === 0;
  return (
    <Box bg="surface.light">
      <AccordionOptionsTitle title={title} variant={variant} chosenId={shown.length === 1 ? shown[0]?.id : undefined} />
      <Box accessibilityRole="radiogroup">
        {isWaiting ? (
          <AccordionOptionSkeleton count={SKELETONS[variant]} />
        ) : (
          shown.map((option, index) => {
            const key = createKey(variant, option.id);
            return (
              <ABox key={key} entering={FadeIn} exiting={FadeOut} layout={LinearTransition}>
                <AccordionOption
                  option={option}
                  index={index}
                  isSelected={selected.includes(key)}
                  isFetching={fetching.includes(key)}
                  selectedPickupPoint={selectedPickupPoint}
                />
                <Divider />
              </ABox>
            );
          })
        )}
      </Box>
    </Box>
  );
}
