import { useListingChoice } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { useState } from 'react';

/**
 * Busy from a tap until the next answer, also when that one still holds what was taken out. None comes once all is chosen
 * again as before: the answer to that is there already.
 */
export function useBusyUntil(answer: object, stack: StackName) {
  const choice = JSON.stringify([...useListingChoice(stack).filtersMap]);
  const [asked, setAsked] = useState<{ answer: object; former: string }>();
  const isBusy = asked?.answer === answer && asked.former !== choice;
  return [isBusy, () => setAsked({ answer, former: choice })] as const;
}
