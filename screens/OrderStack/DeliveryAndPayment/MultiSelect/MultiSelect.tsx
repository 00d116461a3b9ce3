import type { PickupPointDataFragment } from 'core-api';

import { AccordionOptions, type OptionSection } from './AccordionOptions';
import { MultiSelectProvider } from './MultiSelectProvider';

interface Props {
  items: OptionSection[];
  /** The keys of what the cart holds. */
  selected: string[];
  selectedPickupPoint?: PickupPointDataFragment | null;
}

/** The ways to deliver and to pay, one of each to be chosen. */
export const MultiSelect = ({ items, selected, selectedPickupPoint }: Props) => (
  <MultiSelectProvider selected={selected}>
    {items.map((section) => (
      <AccordionOptions key={section.variant} {...section} selectedPickupPoint={selectedPickupPoint} />
    ))}
  </MultiSelectProvider>
);
