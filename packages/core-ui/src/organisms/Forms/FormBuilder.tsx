import type { ReactNode } from 'react';
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form';

import { Box } from '../../atoms/Box';
import { Field, type FieldExtras } from './Field';
import { FieldList, SubmitForm } from './fieldList';
import type { FormField } from './types';

interface Props<Values extends FieldValues> extends FieldExtras {
  form: UseFormReturn<Values>;
  fields: FormField[];
  /** An arrangement of one's own, made of a `Field` for each record. Without it the fields stand below each other. */
  children?: ReactNode;
  /** For forms with nothing but their button below the last field: the keyboard's return key sends them. */
  onSubmit?: () => void;
}

/** Draws the fields of a form that the server describes. */
export const FormBuilder = <Values extends FieldValues>({
  form,
  fields,
  children,
  onSubmit,
  ...extras
}: Props<Values>) => (
  <FormProvider {...form}>
    <FieldList.Provider value={fields}>
      <SubmitForm.Provider value={onSubmit}>
        {children ?? (
          <Box wide gap="s16">
            {fields.map((field) => (
              <Field key={field.name} {...field} {...extras} />
            ))}
          </Box>
        )}
      </SubmitForm.Provider>
    </FieldList.Provider>
  </FormProvider>
);
