export type Cookie = {
  name: string;
  value: string;
  path?: string;
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
  version?: string;
};

/** The cookies that the web views send. In a browser, where pages share the app's storage, it clears that as well. */
export type CookieJar = {
  set(address: string, cookie: Cookie): Promise<unknown>;
  getAll(): Promise<Record<string, Cookie>>;
  clearAll(): Promise<unknown>;
};
