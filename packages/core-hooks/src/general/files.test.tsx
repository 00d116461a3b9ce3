import { act, renderHook } from '@testing-library/react-native';
import { useAlertsStore } from 'core-stores';

import { useDownloadFile } from './useDownloadFile';

const invoice = { url: 'https://shop.example.com/invoice?key=1', fileName: 'invoice-7.pdf' };
const heard = () => __services.calls.filter(({ name }) => name.startsWith('files.'));

beforeEach(() => {
  __services.reset();
  useAlertsStore.setState({ alerts: [] });
});

it('offers a document to keep, and tells when it could not be loaded', async () => {
  Object.assign(__services.outcomes, { 'files.download': 'file:///invoice-7.pdf', 'files.keep': async () => {} });
  const { result } = renderHook(useDownloadFile);
  const download = () => act(() => result.current[0](invoice.url, invoice.fileName));
  await download();
  expect(heard()).toEqual([
    { name: 'files.download', args: [invoice] },
    { name: 'files.keep', args: ['file:///invoice-7.pdf', 'invoice-7.pdf'] },
  ]);

  __services.reset();
  __services.outcomes['files.download'] = async () => {
    throw new Error('Network request failed');
  };
  await download();
  expect(heard()).toHaveLength(1);
  expect(result.current.slice(1)).toEqual([false, new Error('Network request failed')]);
  expect(useAlertsStore.getState().alerts).toMatchObject([{ message: 'Network Error' }]);
});
