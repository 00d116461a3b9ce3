import type { Contact_Form_Type, ContactFormQuery } from 'core-api';
import {
  createDefaultValues,
  createFieldsFromWidgets,
  createUnitIdKey,
  type FormField,
  type FormSchema,
} from 'core-ui';
import { safeParse } from 'core-utils';

export interface FieldGroup {
  name: string;
  fields: FormField[];
}

/** Fields outside of any group belong to the delivery. */
const groupOf = ({ name }: FormField) => (name.includes('.') ? name.slice(0, name.indexOf('.')) : 'deliveryAddress');

function groupFields(fields: FormField[]) {
  const groups: FieldGroup[] = [];
  for (const field of fields) {
    const name = groupOf(field);
    const group = groups.find((other) => other.name === name);
    if (group) group.fields.push(field);
    else groups.push({ name, fields: [field] });
  }
  return groups;
}

const LOCATION = 'deliveryAddress.location';

/** Romanian addresses come with the ids of their places, as if they had been picked in the form. */
const createPickedPlaces = (values: Record<string, unknown>) =>
  values[`${LOCATION}.countryIsoCode`] === 'RO'
    ? Object.fromEntries(
        [`${LOCATION}.city`, `${LOCATION}.region`].map((name) => [createUnitIdKey(name), values[name]]),
      )
    : {};

/** The contact form as the shop describes it for the cart. Fails when it can't be read. */
export function readContactForm({ checkout }: ContactFormQuery) {
  const { schema: text, type } = checkout?.contactForm ?? {};
  const schema = safeParse<FormSchema>(text);
  if (!schema || !type) throw new Error('The contact form cannot be read');
  const fields = createFieldsFromWidgets(schema.properties, { isNestedForm: true });
  const values = createDefaultValues(schema, fields, true);
  return {
    type: type as Contact_Form_Type,
    fields,
    groups: groupFields(fields),
    defaultValues: { ...createPickedPlaces(values), ...values, type },
  };
}

export type ContactFormModel = ReturnType<typeof readContactForm>;
