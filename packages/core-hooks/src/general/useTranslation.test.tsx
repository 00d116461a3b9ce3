import { act, render, screen } from '@testing-library/react-native';
import i18n, { getPluralKey, keyByProject } from 'locales';
import { Trans } from 'react-i18next';
import { Text } from 'react-native';

import { useTranslation } from './useTranslation';

function Sample() {
  const { t } = useTranslation();
  return (
    <>
      <Text>{t('screens.productDetail.outfits.headline', { productName: `Tom & Jerry's {min} <b> $&` })}</Text>
      <Text>{t('screens.home.personalPickup.title')}</Text>
      <Trans
        i18nKey="screens.otp.form.subtitle"
        values={{ phone: '+420 601 234 567' }}
        parent={Text}
        components={{ bold: <Text testID="bold" /> }}
      />
    </>
  );
}

it('texts show their values as they are and follow a change of language', async () => {
  render(<Sample />);
  expect(screen.getByText(`Containing the product Tom & Jerry's {min} <b> $&`)).toBeTruthy();
  expect(screen.getByText('We have sent an SMS with a verification code to +420 601 234 567.')).toBeTruthy();
  expect(screen.getByTestId('bold')).toHaveTextContent('+420 601 234 567');
  expect(screen.getByText('Waiting in the store')).toBeTruthy();

  await act(() => i18n.changeLanguage('en-uk'));
  expect(screen.getByText('Waiting in the shop')).toBeTruthy();
});

/** Read by the type check only: keys that no table has do not compile, built ones do. */
export function checkKeys(t: ReturnType<typeof useTranslation>['t']) {
  // @ts-expect-error no such key
  t('general.confrim');
  // @ts-expect-error a plural group needs its suffix
  t('screens.giftGuide.days_');
  // @ts-expect-error this text has no brand rows
  keyByProject('general.confirm');
  t(keyByProject('general.rewardVoucher.info'), { price: '5 €' });
  t(`screens.giftGuide.days_${getPluralKey(3)}`, { count: 3 });
}
