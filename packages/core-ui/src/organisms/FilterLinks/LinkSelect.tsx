import { useUnchanged } from 'core-hooks';
import { compositionKey } from 'core-utils';
import { useState } from 'react';

import { testID } from '../../testID';
import { LinkCheckBox } from './LinkCheckBox';

export interface LinkOption<Value> {
  id: string;
  title: string;
  value: Value;
}

interface Props<Value> {
  items: LinkOption<Value>[];
  /** The ids of what the caller holds as chosen. Another choice of the caller's takes the place of the shopper's. */
  defaultSelected?: string[];
  /** Gets what was chosen, or nothing when a choice is taken back. */
  onPress?: (value: Value | null) => void;
  /** Whether a choice takes the place of the former one. */
  mode?: 'single' | 'multiple';
  /** The key of the filter. */
  type: string;
}

/** Choices of which one can be taken, several, or none. */
export function LinkSelect<Value>({ items, defaultSelected = [], onPress, mode = 'single', type }: Props<Value>) {
  const given = useUnchanged(defaultSelected);
  const [last, setLast] = useState(given);
  const [ticked, setTicked] = useState(given);
  if (given !== last) {
    setLast(given);
    setTicked(given);
  }

  const press = ({ id, value }: LinkOption<Value>, isTicked: boolean) => {
    const others = mode === 'single' ? [] : ticked.filter((other) => other !== id);
    setTicked(isTicked ? [...others, id] : others);
    onPress?.(isTicked ? value : null);
  };

  return items.map((item, index) => (
    <LinkCheckBox
      key={compositionKey(item.id, index)}
      title={item.title}
      selected={ticked.includes(item.id)}
      onPress={(isTicked) => press(item, isTicked)}
      testID={testID.filters.filterItem(type, index)}
    />
  ));
}
