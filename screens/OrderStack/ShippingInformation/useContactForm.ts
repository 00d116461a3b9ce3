import { useUserStore } from 'core-stores';
import { createUnitIdKey, useServerForm } from 'core-ui';
import {
  createContext,
  type RefObject,
  useContext,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import type { UseFormReturn } from 'react-hook-form';

import type { ContactFormModel } from './readContactForm';
import { useShippingForm } from './shippingForm';

interface Typed {
  name: string;
  value: unknown;
  /** Where the order went. */
  country?: string | null;
  /** Whoever uses the phone after somebody has left gets nothing of it. */
  session: number;
}

/** What was typed by somebody who went a step back. It stands there again afterwards, as far as it is asked for. */
export type Draft = Typed[];

export const DraftContext = createContext<RefObject<Draft>>({ current: [] });

/** Each country has its own addresses. */
const isPlace = (name: string) => name.includes('.location.') || name === 'selectedDeliveryAddress';

/** Where an order is collected, the form asks the same about the person, under shorter names. */
const toQuestion = (name: string) => name.replace(/^deliveryAddress\.(name\.)?/, '');

/** The values of a draft by their names in this form. What has no field, such as a consent, keeps its name. */
function takeUp(draft: Draft, fields: ContactFormModel['fields'], country?: string | null) {
  const names = fields.flatMap(({ name }) => [name, createUnitIdKey(name)]);
  const values: Record<string, unknown> = {};
  const rest = draft.filter((typed) => {
    const own = names.find((name) => toQuestion(name) === toQuestion(typed.name));
    const name = own ?? (typed.name.startsWith('deliveryAddress.') ? undefined : typed.name);
    if (!name || (isPlace(name) && typed.country !== country)) return true;
    values[name] = typed.value;
    return false;
  });
  return { values, rest };
}

/** The state of the contact form, which outlives a step back. */
export function useContactForm(model: ContactFormModel, country?: string | null) {
  const draft = useContext(DraftContext);
  const [session] = useState(useUserStore.getState().endedSessions);
  const [{ values, rest }] = useState(() => {
    const own = draft.current.filter((typed) => typed.session === session);
    return takeUp(own, model.fields, country);
  });
  const { form, getTyped } = useServerForm(model, values);

  const keep = useEffectEvent(() => {
    draft.current = [...rest, ...getTyped().map(([name, value]) => ({ name, value, country, session }))];
  });
  // Before the fields leave: they take their values with them.
  useLayoutEffect(() => () => keep(), []);
  useImperativeHandle<UseFormReturn | null, UseFormReturn>(useShippingForm(), () => form, [form]);
  return form;
}
