export { WebView } from './WebView';
export type { WebViewHandle } from './WebView.types';
