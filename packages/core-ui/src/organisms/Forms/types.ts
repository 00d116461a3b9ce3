import type { SelectListItem } from '../../molecules/Select';

export type FieldType =
  'text' | 'password' | 'email' | 'phone' | 'select' | 'dynamic-input' | 'dynamic-select' | 'autocomplete';

interface WidgetSettings {
  required?: boolean;
  maxLength?: number;
  pattern?: string;
  /** What the shopper reads when the rule of the same name fails. A rule without a message does not apply. */
  errors?: FieldErrors;
  /** The country whose places the field offers. */
  country?: string;
  /** The field whose picked place decides which places this one offers. */
  dependsOn?: string;
  /** The dial code that the form's phone numbers begin with, such as "+420". */
  usedCountryCode?: string;
}

/** A group of widgets ("object") or a single field, as the server describes it. */
export interface FormWidget {
  type?: string;
  properties?: Record<string, FormWidget>;
  propertyOrder?: number;
  widget?: string;
  title?: string;
  disabled?: boolean;
  enum?: string[];
  enum_titles?: string[];
  attr?: WidgetSettings;
}

export interface FormSchema {
  properties?: Record<string, FormWidget>;
  /** Nested like the widgets. */
  defaultValue?: Record<string, unknown>;
}

export interface FieldConfig {
  maxLength?: number;
  pattern?: string;
  required: boolean;
}

export interface FieldErrors {
  maxLength?: string;
  pattern?: string;
  required?: string;
}

/** One field of a form, ready to be spread into `Field`. */
export interface FormField {
  name: string;
  /** Servers may know field types that this app does not. */
  type: FieldType | (string & {});
  label: string;
  isDisabled: boolean;
  autoFocus: boolean;
  config: FieldConfig;
  errors: FieldErrors;
  /** The rank of the group that the field stands in; 0 outside of groups. */
  order: number;
  propertyOrder?: number;
  country?: string;
  /** The name of the field whose picked place decides which places this one offers. */
  dependsOn?: string;
  /** The names of the fields that lose their meaning once this one changes. */
  dependents: string[];
  usedCountryCode?: string;
  /** The options of a choice. */
  data?: SelectListItem[];
}
