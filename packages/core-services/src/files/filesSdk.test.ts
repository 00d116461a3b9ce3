import type { Files } from './filesSdk.types';

/** What lies on the phone, by address. */
const mockDisk = new Map<string, string>();
const mockDownload = jest.fn<Promise<string>, [string]>();

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  digestStringAsync: async (name: string, text: string) =>
    jest.requireActual('node:crypto').createHash(name).update(text).digest('hex'),
  randomUUID: () => jest.requireActual('node:crypto').randomUUID(),
}));
jest.mock('expo-file-system', () => {
  const join = (parts: (string | { uri: string })[]) =>
    parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
  class Directory {
    uri: string;
    constructor(...parts: (string | Directory)[]) {
      this.uri = join(parts);
    }
    create() {}
    get exists() {
      return [...mockDisk.keys()].some((address) => address.startsWith(this.uri));
    }
    delete() {
      for (const address of mockDisk.keys()) if (address.startsWith(this.uri)) mockDisk.delete(address);
    }
  }
  class File extends Directory {
    get parentDirectory() {
      return new Directory(this.uri.slice(0, this.uri.lastIndexOf('/')));
    }
    async move(place: File) {
      mockDisk.set(place.uri, mockDisk.get(this.uri) ?? '');
      this.delete();
    }
    static async downloadFileAsync(url: string, place: File) {
      mockDisk.set(place.uri, 'the first half');
      mockDisk.set(place.uri, await mockDownload(url));
    }
  }
  return { Directory, File, Paths: { cache: new Directory('file:///cache') } };
});

const { files } = jest.requireActual<{ files: Files }>('./filesSdk.ts');
const film = { url: 'https://shop.example.com/a/film.mp4', fileName: 'film.mp4' };

it('keeps a file only once all of it has arrived, and each address apart', async () => {
  mockDownload.mockRejectedValueOnce(new Error('The connection broke'));
  await expect(files.cache(film)).rejects.toThrow('Network request failed');
  expect(mockDisk.size).toBe(0);

  mockDownload.mockImplementation(async (url) => url);
  const place = (await files.cache(film)) ?? '';
  expect(place).toMatch(/^file:\/\/\/cache\/media\/[\da-f]{64}\/film\.mp4$/);
  expect(await files.cache(film)).toBe(place);
  expect(mockDownload).toHaveBeenCalledTimes(2);

  const otherUrl = 'https://shop.example.com/b/film.mp4';
  expect(mockDisk.get((await files.cache({ ...film, url: otherUrl })) ?? '')).toBe(otherUrl);

  const document = await files.download({ ...film, url: 'https://shop.example.com/c/my film.mp4' });
  expect(mockDisk.get(document)).toBe('https://shop.example.com/c/my%20film.mp4');
  expect(document).not.toBe(place);
  await files.deleteDownloads();
  expect([mockDisk.has(document), mockDisk.has(place)]).toEqual([false, true]);
});

it.each([
  ['a lost network', 'java.net.UnknownHostException: Unable to resolve host', 'Network request failed'],
  ['a refusal', 'Unable to download a file: response has status 404', 'response has status 404'],
  ['a full phone', 'write failed: ENOSPC (No space left on device)', 'No space left'],
])('tells %s', async (_, message, told) => {
  mockDownload.mockRejectedValueOnce(new Error(message));
  await expect(files.download(film)).rejects.toThrow(told);
});
