import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { Box, CartWarnings, Field, FormBuilder, FormScrollView, Switch } from 'core-ui';
import type { TextKey } from 'locales';
import type { ComponentProps } from 'react';
import { useWatch } from 'react-hook-form';

import { SectionHeader } from '../SectionHeader';
import { Addresses } from './Addresses/Addresses';
import { Consents } from './Consents';
import type { ContactFormModel } from './readContactForm';
import { useContactForm } from './useContactForm';

const TITLES: Record<string, TextKey | undefined> = {
  addresses: 'general.shippingAddress',
  deliveryAddress: 'general.deliveryDetails',
  billingAddress: 'general.billingInformation',
  termsAndConditions: 'general.termsAndConditions',
};

interface Props {
  model: ContactFormModel;
  /** Where the order goes. */
  country?: string | null;
  warnings: ComponentProps<typeof CartWarnings>['warnings'];
}

/** Who gets the order and where, as far as the shop asks for it. */
export function ContactForm({ model, country, warnings }: Props) {
  const { t } = useTranslation();
  const { type, groups } = model;
  const form = useContactForm(model, country);
  // Among the values, so that it comes back with them.
  const hasBilling = Boolean(useWatch({ control: form.control, name: 'hasBilling' }));
  const shownGroups = groups.map(({ name, fields }) => ({
    name,
    fields: name !== 'billingAddress' || hasBilling ? fields : [],
  }));

  const sections = [
    ...(type === 'CHOOSE_ADDRESS_FORM_FULL' ? [{ name: 'addresses', content: <Addresses /> }] : []),
    ...shownGroups.map(({ name, fields }) => ({
      name,
      content: fields.length > 0 && (
        <Box px="s16" py="s20" gap="s16" bg="surface.light">
          {fields.map((field) => (
            <Field key={field.name} {...field} />
          ))}
        </Box>
      ),
    })),
    { name: 'termsAndConditions', content: <Consents /> },
  ];

  const drawHeader = (name: string) => {
    const title = TITLES[name];
    const choice = name === 'billingAddress' ? t('screens.cart.billingAddress') : undefined;
    return (
      // Stays in sight while its section is filled in.
      <Box key={`${name}-header`} bg="backgroundLight">
        <SectionHeader
          title={title && t(title)}
          subtitle={choice}
          isParted={name !== 'termsAndConditions'}
          accessory={
            choice && (
              <Switch
                value={hasBilling}
                onValueChange={(isOn) => form.setValue('hasBilling', isOn)}
                accessibilityLabel={choice}
              />
            )
          }
        />
      </Box>
    );
  };

  return (
    <FormBuilder form={form} fields={shownGroups.flatMap(({ fields }) => fields)}>
      <FormScrollView
        stickyHeaderIndices={sections.map((_, place) => 2 * place + 1)}
        contentContainerStyle={{ paddingBottom: spacing.s64 }}
      >
        {[
          <Box key="warnings" bg="background">
            <CartWarnings warnings={warnings} />
          </Box>,
          ...sections.flatMap(({ name, content }) => [drawHeader(name), <Box key={name}>{content}</Box>]),
        ]}
      </FormScrollView>
    </FormBuilder>
  );
}
