import { reportPurchase } from 'core-analytics';
import { gqlClient, queryClient, useCartQuery, useThankYouQuery } from 'core-api';
import { navigationReset, useBackHandler, useParams, useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { Box, Button, Footer, Screen, ScrollView, Text } from 'core-ui';

/** The confirmation of an order that was placed in the website's checkout. Nothing else is open beneath it. */
export function ThankYouDeprecated() {
  const { t } = useTranslation();
  const { orderId = '', secureKey = '' } = useParams('ThankYou');
  useThankYouQuery(
    gqlClient,
    { input: { orderId, secureKey } },
    { enabled: Boolean(orderId && secureKey), onSuccess: reportPurchase },
  );

  const leave = () => {
    // Reset, not invalidated: the tabs would come back with the old cart's badge.
    void queryClient.resetQueries({ queryKey: useCartQuery.getKey() });
    navigationReset({ index: 0, routes: [{ name: Routes.BOTTOM_TAB, params: { screen: Routes.HOME } }] });
  };
  useBackHandler(() => {
    leave();
    return true;
  });

  return (
    <Screen exit="Close" onExit={leave}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}>
        <Text fontSize="3xl" fontWeight="black" textAlign="center" p="s16" accessibilityRole="header">
          {t('screens.thankYou.title')}
        </Text>
      </ScrollView>
      <Footer>
        <Box px="s16" py="s12">
          <Button onPress={leave}>{t('general.close')}</Button>
        </Box>
      </Footer>
    </Screen>
  );
}
