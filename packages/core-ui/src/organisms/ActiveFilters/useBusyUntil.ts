import { useListingChoice } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { useState } from 'react';

/**
 * Busy from a tap until the next answer, also when that one still holds what was taken out. None comes once all is chosen
 * again as before: the answer to that is there already.
 */
export function useBusyUntil(answer: object, stack: StackName) {
  const { filtersMap } = useListingChoice(stack);
  const [asked, setAsked] = useState<{ answer: object; former: string }>();
  const describe = () => JSON.stringify([...filtersMap]);
  const isBusy = asked?.answer === answer && asked.former !== describe();
  return [isBusy, () => setAsked({ answer, former: describe() })] as const;
}
