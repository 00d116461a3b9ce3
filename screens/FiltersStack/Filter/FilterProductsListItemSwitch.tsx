import type { OutfitFilterItemDataFragment } from 'core-api';
import type { StackName } from 'core-navigation';
import { LinkSwitch, testID } from 'core-ui';
import { Logger } from 'core-utils';

import { useChoice } from '../useOpenFilter';

interface Props {
  item: OutfitFilterItemDataFragment;
  type: string;
  stack: StackName;
}

/** A filter that needs no screen of its own. */
export function FilterProductsListItemSwitch({ item: { id, name }, type, stack }: Props) {
  const { isChosen, choose } = useChoice(stack, type);
  return (
    <LinkSwitch
      title={name ?? ''}
      selected={Boolean(id) && isChosen({ value: id ?? '' })}
      onPress={(isOn) => (id ? choose({ value: id })(isOn) : Logger.sentry.captureMessage('Filter item missing id'))}
      testID={testID.filters.filter(type)}
    />
  );
}
