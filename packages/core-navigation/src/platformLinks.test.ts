/*
 * Checks the Android side of the links: how a page is opened outside the app and where the
 * starting link is read. Both tests set the platform to Android and replace the phone's answers,
 * so no real browser is opened.
 */
import * as AppLinks from 'expo-linking';
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';

import { platformLinks } from './platformLinks';

jest.mock('expo-web-browser');

it('never gives Android an address that it would hand back to the app', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const openByPhone = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const browsers = jest.mocked(getCustomTabsSupportingBrowsersAsync);
  const page = 'https://somebody@www.trovana-cz.example/page';

  browsers.mockResolvedValue({ browserPackages: ['org.browser'], servicePackages: [] });
  await platformLinks.openOutside(page);
  expect(openBrowserAsync).toHaveBeenCalledWith(page, { browserPackage: 'org.browser' });

  // The first answer named no default browser either, so the list alone decides: empty, it ends in
  // a rejection. The single call counted below is the one made before this.
  browsers.mockResolvedValue({ browserPackages: [], servicePackages: [] });
  await expect(platformLinks.openOutside(page)).rejects.toThrow();
  expect(openBrowserAsync).toHaveBeenCalledTimes(1);
  expect(openByPhone).not.toHaveBeenCalled();
});

it('starts by the link that Android’s activity hides from others', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(null);
  jest.spyOn(AppLinks, 'getLinkingURL').mockReturnValue('https://www.trovana-cz.example/order/2');
  expect(await platformLinks.getInitialLink()).toBe('https://www.trovana-cz.example/order/2');
});
