export interface PlatformLinks {
  /** The app's own address, such as "trovana:///": paths are appended to it. */
  base: string;
  /** The link that started the app. */
  getInitialLink: () => Promise<string | null>;
  /** Calls back with each link that is opened while the app runs, until the returned function is called. */
  onLink: (listener: (url: string) => void) => () => void;
  /** Shows a page in the browser that the shopper uses otherwise. */
  openOutside: (url: string) => Promise<unknown>;
}
