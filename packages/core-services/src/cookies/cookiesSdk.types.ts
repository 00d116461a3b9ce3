export type Cookie = {
  name: string;
  value: string;
  path?: string;
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
  version?: string;
};

/**
 * The cookies that the web views send. Clearing them also clears what else their pages have stored. Only in a browser,
 * databases stay.
 */
export type CookieJar = {
  set(address: string, cookie: Cookie): Promise<unknown>;
  getAll(): Promise<Record<string, Cookie>>;
  clearAll(): Promise<unknown>;
};
