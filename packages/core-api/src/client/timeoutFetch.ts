/**
 * A fetch for texts that gives up when the whole answer has not arrived within the limit. Phones and browsers word a
 * broken connection differently; here it always reads "Network request failed", and "Aborted" after the limit.
 */
export const timeoutFetch =
  (limit: number) =>
  async (url: string, init?: Omit<RequestInit, 'signal'>): Promise<Response> => {
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), limit);
    try {
      const response = await fetch(url, { ...init, signal: controller.signal });
      // The connection can also break, or fall silent, in the middle of the body.
      const body = await response.text();
      // A new answer around the text would be read piece by piece once more, while a screen waits for it.
      return Object.assign(response, { text: async () => body, json: async () => JSON.parse(body) });
    } catch (cause) {
      throw new Error(controller.signal.aborted ? 'Aborted' : 'Network request failed', { cause });
    } finally {
      clearTimeout(timer);
    }
  };
