function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

/**
 * The way in which pages for Android name an app: `intent://path#Intent;scheme=bank;package=…;end`. Answers the address
 * that the app itself knows, and what to open where it isn't installed: a page, else the app in the store.
 */
export function readIntent(address: string) {
  const [, path, options] = /^intent:(.*)#Intent;(.*)$/i.exec(address) ?? [];
  if (path === undefined || options === undefined) return null;
  const values = new Map(options.split(';').map((option) => [option.split('=')[0], option.replace(/^[^=]*=?/, '')]));
  const read = (name: string) => decode(values.get(name) ?? '');
  const [scheme, store, page] = [read('scheme'), read('package'), read('S.browser_fallback_url')];
  return {
    app: scheme && `${scheme}:${path}`,
    // Anything but a page would run in the one that is open.
    otherwise: /^https?:/i.test(page) ? page : store && `market://details?id=${encodeURIComponent(store)}`,
  };
}
