import { Share } from 'react-native';

import type { OpenShareSheet } from './shareSdk.types';

export const openShareSheet: OpenShareSheet = async (content, options) => {
  await Share.share(content, options);
  return true;
};
