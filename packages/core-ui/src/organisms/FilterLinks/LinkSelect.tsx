import { compositionKey } from 'core-utils';

import { testID } from '../../testID';
import { LinkCheckBox } from './LinkCheckBox';

export interface LinkOption<Value> {
  id: string;
  title: string;
  value: Value;
}

interface Props<Value> {
  items: LinkOption<Value>[];
  /** The id of the chosen one. */
  selected?: string;
  /** Gets nothing when the choice is taken back. */
  onPress: (value: Value | null) => void;
  /** The key of the filter. */
  type: string;
}

/** Choices of which one can be taken, or none. */
export const LinkSelect = <Value,>({ items, selected, onPress, type }: Props<Value>) =>
  items.map(({ id, title, value }, index) => (
    <LinkCheckBox
      key={compositionKey(id, index)}
      title={title}
      selected={id === selected}
      onPress={(isSelected) => onPress(isSelected ? value : null)}
      testID={testID.filters.filterItem(type, index)}
    />
  ));
