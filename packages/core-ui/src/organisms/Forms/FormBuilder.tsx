import type { ReactNode } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form';

import { Box } from '../../atoms/Box';
import { Field, type FieldExtras } from './Field';
import { FieldList } from './fieldList';
import type { FormField } from './types';

interface Props<Values extends FieldValues> extends FieldExtras {
  form: UseFormReturn<Values>;
  fields: FormField[];
  /** An arrangement of one's own, made of a `Field` for each record. Without it the fields stand below each other. */
  children?: ReactNode;
}

/** Draws the fields of a form that the server describes. */
export const FormBuilder = <Values extends FieldValues>({ form, fields, children, ...extras }: Props<Values>) => (
  <FormProvider {...form}>
    <FieldList.Provider value={fields}>
      {children ?? (
        <Box wide gap="s16">
          {fields.map((field) => (
            <Field key={field.name} {...field} {...extras} />
          ))}
        </Box>
      )}
    </FieldList.Provider>
  </FormProvider>
);
