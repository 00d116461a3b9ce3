/**
 * Fills the placeholders of a link pattern such as "brand/:brandId/:stack?". A placeholder without a value stays as
 * it is, an optional one goes.
 */
export function replaceDeepLinkPlaceholders(pattern: string | null | undefined, params: Record<string, unknown>) {
  if (!pattern) return null;
  return pattern
    .split('/')
    .flatMap((segment) => {
      const [, name, optional] = /^:(\w+)(\?)?$/.exec(segment) ?? [];
      if (!name) return segment;
      const value = params[name];
      if (value === undefined || value === null || value === '') return optional ? [] : segment;
      return String(value);
    })
    .join('/');
}
