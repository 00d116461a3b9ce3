import { useRoute } from '@react-navigation/native';
import { queryClient } from 'core-api';
import { Routes } from 'core-routes';
import { Center, InfoPanelError, Screen, StatusBar } from 'core-ui';
import { Logger } from 'core-utils';
import { Component, type ErrorInfo, type ReactNode } from 'react';

/** From here the way back would lead to where the shopper already is. */
const HOMES: string[] = [Routes.BOTTOM_TAB, Routes.HOME, Routes.TROVANA, Routes.ENTRANCE, Routes.WELCOME];

function DrawingError({ retry }: { retry: () => void }) {
  const { name } = useRoute();
  return (
    <Screen exit={HOMES.includes(name) ? false : 'BackArrow'}>
      <StatusBar />
      <Center flexGrow={1}>
        <InfoPanelError onPress={retry} />
      </Center>
    </Screen>
  );
}

interface Props {
  /** The screen's name, for the report. */
  screen: string;
  children: ReactNode;
}

/** Keeps an error that a screen throws while it is drawn to that screen: all others work on, and it can be left. */
export class DrawingErrors extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    Logger.sentry.captureException(error, { tags: { screen: this.props.screen }, extra: { componentStack } });
  }

  retry = () => {
    // Mostly it was an answer that nobody had expected: drawn again from the cache, it would fail again.
    queryClient.removeQueries({ type: 'inactive' });
    this.setState({ hasFailed: false });
  };

  override render() {
    return this.state.hasFailed ? <DrawingError retry={this.retry} /> : this.props.children;
  }
}
