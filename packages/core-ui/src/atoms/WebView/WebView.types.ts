import type { ReactElement, Ref } from 'react';

export interface WebViewHandle {
  /** One page back in the page's own history. Tells whether there was one. */
  goBack: () => boolean;
}

export interface WebViewProps {
  url: string;
  /** Shows where and while the page draws nothing. */
  backgroundColor?: string;
  /** Hears of the page's address whenever it may have changed. */
  onNavigate?: (url: string) => void;
  /** Hears what the page itself posts to the app, and nobody else. */
  onMessage?: (text: string) => void;
  /** Stands there when the page can't be loaded. Browsers show a page of their own. */
  renderFailure?: (retry: () => void) => ReactElement;
  ref?: Ref<WebViewHandle>;
}
