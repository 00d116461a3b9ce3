import { Box } from '../../atoms/Box';
import { Flags } from '../../atoms/Flags';
import type { SelectListItem } from '../../molecules/Select';
import { createDependsOnKey } from './keys';
import type { FieldType, FormField, FormSchema, FormWidget } from './types';

const TYPES: Record<string, FieldType | 'checkbox'> = {
  autocomplete: 'autocomplete',
  checkbox: 'checkbox',
  choice: 'select',
  'dynamic-input': 'dynamic-input',
  'dynamic-select': 'dynamic-select',
  email: 'email',
  hidden: 'text',
  password: 'password',
  phone_widget: 'phone',
  string: 'text',
};

/** The app has screens of its own for the birth date and for consents. */
const SKIPPED_WIDGETS = ['hidden', 'checkbox'];
const SKIPPED_KEYS = ['birth', 'day', 'month', 'year'];

export const mapWidgetToInputType = (widget: string): FormField['type'] => TYPES[widget] ?? widget;

export interface FieldOptions {
  /** Names fields by their path ("location.city") instead of by their key alone ("city"). */
  isNestedForm?: boolean;
  autoFocus?: boolean;
  /** When it names any fields, exactly these are disabled, whatever the schema says. */
  forceDisable?: string[];
}

function createOptions(widget: FormWidget, hasFlags: boolean): SelectListItem[] | undefined {
  const { enum: values, enum_titles: titles } = widget;
  if (!Array.isArray(values) || !Array.isArray(titles)) return undefined;
  // The first pair is the empty choice of the website's own form.
  return values.slice(1).map((id, index) => ({
    id,
    title: titles[index + 1] ?? '',
    icon: hasFlags ? (
      <Box mt="s2" mb="s4">
        <Flags id={id} />
      </Box>
    ) : undefined,
  }));
}

function createField(name: string, widget: FormWidget, order: number, options: Required<FieldOptions>): FormField {
  const { isNestedForm, autoFocus, forceDisable } = options;
  const { attr, propertyOrder, title, widget: kind = '' } = widget;
  const type = mapWidgetToInputType(kind);
  return {
    name,
    type,
    label: title ?? '',
    isDisabled: forceDisable.length > 0 ? forceDisable.includes(name) : (widget.disabled ?? false),
    autoFocus,
    config: { maxLength: attr?.maxLength, pattern: attr?.pattern, required: attr?.required ?? false },
    errors: {
      maxLength: attr?.errors?.maxLength,
      pattern: attr?.errors?.pattern,
      required: attr?.errors?.required,
    },
    order,
    propertyOrder,
    country: attr?.country,
    dependsOn: createDependsOnKey(name, attr?.dependsOn, isNestedForm),
    dependents: [],
    usedCountryCode: attr?.usedCountryCode,
    ...(type === 'select' && { data: createOptions(widget, name === 'countryIsoCode') }),
  };
}

function walk(
  widgets: FormSchema['properties'],
  order: number,
  path: string,
  options: Required<FieldOptions>,
): FormField[] {
  return Object.entries(widgets ?? {}).flatMap(([key, widget]) => {
    const name = options.isNestedForm && path ? `${path}.${key}` : key;
    if (widget.type === 'object') return walk(widget.properties, widget.propertyOrder ?? 0, name, options);
    if (SKIPPED_WIDGETS.includes(widget.widget ?? '') || SKIPPED_KEYS.includes(key)) return [];
    return [createField(name, widget, order, options)];
  });
}

/** Fields without a rank of their own follow the others, in the schema's order. */
const rankOf = ({ propertyOrder }: FormField) => propertyOrder ?? Number.MAX_SAFE_INTEGER;
const compare = (one: FormField, other: FormField) => one.order - other.order || rankOf(one) - rankOf(other);

/** All fields that depend on the named one, directly or through another. */
function findDependents(name: string, fields: FormField[]): string[] {
  const others = fields.filter((field) => field.name !== name);
  return others
    .filter(({ dependsOn }) => dependsOn === name)
    .flatMap((field) => [field.name, ...findDependents(field.name, others)]);
}

/** Turns the server's description of a form into its fields, in the order in which they are shown. */
export function createFieldsFromWidgets(
  properties: FormSchema['properties'],
  { isNestedForm = false, autoFocus = false, forceDisable = [] }: FieldOptions = {},
): FormField[] {
  const fields = walk(properties, 0, '', { isNestedForm, autoFocus, forceDisable }).sort(compare);
  return fields.map((field) => ({ ...field, dependents: findDependents(field.name, fields) }));
}
