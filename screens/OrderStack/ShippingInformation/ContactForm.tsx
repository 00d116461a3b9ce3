import { spacing } from 'core-theme';
import { Box, CartWarnings, Field, FormBuilder, FormScrollView } from 'core-ui';
import type { TextKey } from 'locales';
import { type ComponentProps, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { Addresses } from './Addresses/Addresses';
import { Consents } from './Consents';
import type { ContactFormModel } from './readContactForm';
import { SectionHeader } from './SectionHeader';

const TITLES: Record<string, TextKey | undefined> = {
  deliveryAddress: 'general.deliveryDetails',
  billingAddress: 'general.billingInformation',
};

interface Props extends Pick<ContactFormModel, 'type' | 'groups'> {
  form: UseFormReturn;
  warnings: ComponentProps<typeof CartWarnings>['warnings'];
}

/** Who gets the order and where, as far as the shop asks for it. */
export function ContactForm({ form, type, groups, warnings }: Props) {
  const [hasBilling, setHasBilling] = useState(false);
  const isOpen = (name: string) => name !== 'billingAddress' || hasBilling;

  const sections = [
    ...(type === 'CHOOSE_ADDRESS_FORM_FULL'
      ? [{ name: 'addresses', header: <SectionHeader title="general.shippingAddress" />, content: <Addresses /> }]
      : []),
    ...groups.map(({ name, fields }) => ({
      name,
      header: (
        <SectionHeader
          title={TITLES[name]}
          choice={
            name === 'billingAddress'
              ? { label: 'screens.cart.billingAddress', isOn: hasBilling, toggle: setHasBilling }
              : undefined
          }
        />
      ),
      content: isOpen(name) && (
        <Box px="s16" py="s20" gap="s16" bg="surface.light">
          {fields.map((field) => (
            <Field key={field.name} {...field} />
          ))}
        </Box>
      ),
    })),
    { name: 'terms', header: <SectionHeader title="general.termsAndConditions" />, content: <Consents /> },
  ];

  return (
    <FormBuilder form={form} fields={groups.flatMap(({ name, fields }) => (isOpen(name) ? fields : []))}>
      <FormScrollView
        stickyHeaderIndices={sections.map((_, place) => 2 * place + 1)}
        contentContainerStyle={{ paddingBottom: spacing.s64 }}
      >
        {[
          <Box key="warnings" bg="background">
            <CartWarnings warnings={warnings} />
          </Box>,
          ...sections.flatMap(({ name, header, content }) => [
            <Box key={`${name}-header`}>{header}</Box>,
            <Box key={name}>{content}</Box>,
          ]),
        ]}
      </FormScrollView>
    </FormBuilder>
  );
}
