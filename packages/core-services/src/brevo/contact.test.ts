import { setContact } from './contact';

const mockKept = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItem: (key: string) => mockKept.get(key) ?? null,
  setItem: (key: string, value: string) => mockKept.set(key, value),
}));

it('tells the service of a customer who left without a network as soon as there is one', async () => {
  const sent = jest.fn<string, [string]>();
  let isOnline = true;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_url, init) => {
    if (!isOnline) throw new Error('Network request failed');
    sent(String(init?.body));
    return { ok: true } as Response;
  });
  await setContact('first@shop.example');
  isOnline = false;
  await expect(setContact(null)).rejects.toThrow();
  isOnline = true;
  sent.mockClear();
  await setContact('second@shop.example');
  expect(sent.mock.calls.map(([body]) => JSON.parse(body))).toEqual([
    { email: 'first@shop.example', attributes: { PUSH_TOKEN: '' } },
    { email: 'second@shop.example', attributes: {} },
  ]);
});
