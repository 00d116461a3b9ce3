/** Addresses in texts and links of the server can also start a call or a script: only web pages may open. */
export const isWebAddress = (address: string | null | undefined): address is string =>
  /^https?:\/\//i.test(address ?? '');
