import { Logger } from 'core-utils';
import { type ComponentType, useEffect } from 'react';

import { AutocompleteField } from './fields/AutocompleteField';
import { DynamicInputField } from './fields/DynamicInputField';
import { DynamicSelectField } from './fields/DynamicSelectField';
import { PhoneField } from './fields/PhoneField';
import { SelectField } from './fields/SelectField';
import { EmailField, PasswordField, TextField } from './fields/TextFields';
import type { FieldType, FormField } from './types';

/** What callers may add to the record of a field. */
export interface FieldExtras {
  /** The release whose registration follows the chosen country. */
  releaseId?: string;
  /** The password is being made up, not asked for. */
  isNewPassword?: boolean;
}

export interface FieldProps extends FormField, FieldExtras {
  placeholder?: string;
}

const INPUTS: Record<FieldType, ComponentType<FieldProps>> = {
  text: TextField,
  email: EmailField,
  password: PasswordField,
  phone: PhoneField,
  select: SelectField,
  'dynamic-input': DynamicInputField,
  'dynamic-select': DynamicSelectField,
  autocomplete: AutocompleteField,
};

const isKnown = (type: string): type is FieldType => type in INPUTS;

function UnknownField({ type }: Pick<FieldProps, 'type'>) {
  useEffect(() => Logger.sentry.captureMessage(`Unknown field type - ${type}`), [type]);
  return null;
}

/** One field of a server's form, within that form's context. */
export function Field(props: FieldProps) {
  if (!isKnown(props.type)) return <UnknownField type={props.type} />;
  const Input = INPUTS[props.type];
  return <Input {...props} />;
}
