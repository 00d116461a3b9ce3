import type { Ref } from 'react';

export interface WebViewHandle {
  /** One page back in the page's own history; nothing where there is none. */
  goBack: () => void;
}

export interface WebViewProps {
  url: string;
  /** Shows where and while the page draws nothing. */
  backgroundColor?: string;
  ref?: Ref<WebViewHandle>;
}
