/** The value of a JSON text, nothing when the text is missing or broken. The caller vouches for the type. */
export function safeParse<T = unknown>(text: string | null | undefined): T | undefined {
  if (!text) return undefined;
  try {
    return (JSON.parse(text) as T | null) ?? undefined;
  } catch {
    return undefined;
  }
}

/** Nothing for a value that has no JSON text, such as a record that contains itself. */
export function safeStringify(value: unknown): string | undefined {
  try {
    return JSON.stringify(value);
  } catch {
    return undefined;
  }
}
