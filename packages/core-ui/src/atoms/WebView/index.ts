export { WebView } from './WebView';
export type { WebViewHandle, WebViewProps } from './WebView.types';
