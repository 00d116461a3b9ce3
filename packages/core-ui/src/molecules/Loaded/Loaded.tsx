import { isNetworkError } from 'core-api';
import { useTranslation } from 'core-hooks';
import type { ReactNode } from 'react';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { Center } from '../../atoms/Center';
import { InfoPanelError } from '../InfoPanelError';
import { TryAgain } from './TryAgain';

/** What every query has, paged ones too. */
export interface LoadedQuery<Data> {
  data: Data | undefined;
  error: unknown;
  isFetching: boolean;
  refetch: () => unknown;
}

interface Props<Data> {
  query: LoadedQuery<Data>;
  /** Stands there until the first answer, in the shape of what will come. Without it something turns in the middle. */
  skeleton?: ReactNode;
  /** How much room a failure takes: a whole screen, a section of a page, or a line with a button, as in a form. */
  failure?: 'screen' | 'section' | 'button';
  /** Leaves the picture out of a failure that takes the whole screen. */
  hideLogo?: boolean;
  /** Draws the answer, which can still be empty. */
  children: (data: Data) => ReactNode;
}

function FailedLine({ error, ...retry }: { error: unknown; onPress: () => void; isLoading: boolean }) {
  const { t } = useTranslation();
  const text = t(isNetworkError(error) ? 'general.errors.network.title' : 'general.errors.unexpected.title');
  return <TryAgain text={text} {...retry} />;
}

const spinner = (
  <Center flexGrow={1}>
    <ActivityIndicator />
  </Center>
);

/** The states of a question to the server. An answer stays while it is asked for again, and when that fails. */
export function Loaded<Data>({ query, skeleton = spinner, failure = 'screen', hideLogo, children }: Props<Data>) {
  const { data, error, isFetching, refetch } = query;
  if (data !== undefined) return children(data);
  if (!error) return skeleton;

  const panel = { error, onPress: () => void refetch(), isLoading: isFetching };
  if (failure === 'button') return <FailedLine {...panel} />;
  if (failure === 'section') return <InfoPanelError hideLogo {...panel} />;
  return (
    <Center flexGrow={1}>
      <InfoPanelError hideLogo={hideLogo} {...panel} />
    </Center>
  );
}
