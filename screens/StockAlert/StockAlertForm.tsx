/*
 * Lays out the stock alert form: the product, the server's fields, the sizes and the terms scroll,
 * while the submit button stays in an animated footer. Field values live in the form object, which
 * the builder and the subscribe hook share. The chosen size is not among them; the hook reads it
 * from the product store.
 */
import { ConsentEvent } from 'core-api';
import { useAnimatedFooter, useTranslation } from 'core-hooks';
import { ABox, Box, Button, Footer, FormBuilder, type FormField, FormScrollView, Terms, Text } from 'core-ui';
import { useForm } from 'react-hook-form';

import { Product } from './Product';
import { Sizes } from './Sizes';
import { useSubscribe } from './useSubscribe';
import { useWatchedProduct } from './useWatchedProduct';

interface Props {
  productId: string;
  fields: FormField[];
  defaultValues: Record<string, unknown>;
}

export function StockAlertForm({ productId, fields, defaultValues }: Props) {
  const { t } = useTranslation();
  const footer = useAnimatedFooter();
  // With shouldUnregister, a field that is no longer rendered takes its value out of what is
  // submitted.
  const form = useForm({ defaultValues, shouldUnregister: true });
  const { product, sizes } = useWatchedProduct(productId);
  // The detail is undefined until the product has loaded. Submitting doesn't wait for it.
  const [subscribe, isBusy] = useSubscribe({ productId, form, detail: product.data?.products?.detail });
  return (
    <Box flex={1}>
      <FormScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 24, gap: 24 }}>
        <Product query={product} />
        <Text m={0}>{t('screens.stockAlert.title')}</Text>
        <FormBuilder form={form} fields={fields} />
        <Sizes productId={productId} query={sizes} />
        <Terms event={ConsentEvent.Registration} />
      </FormScrollView>
      <ABox style={footer}>
        <Footer px="s16" pt="s12">
          <Button onPress={form.handleSubmit(subscribe)} isLoading={isBusy}>
            {t('screens.stockAlert.submit')}
          </Button>
        </Footer>
      </ABox>
    </Box>
  );
}
