import type { Context } from '../context';
import type { Text } from '../data/text';
import { labels } from './labels';
import { EMAIL, PASSWORD, PHONE, REQUIRED, type Rule, TOO_LONG } from './rules';

export interface Widget {
  type: string;
  propertyOrder?: number;
  properties?: Widgets;
  [setting: string]: unknown;
}

export type Widgets = Record<string, Widget>;

interface Options {
  isRequired?: boolean;
  isDisabled?: boolean;
  maxLength?: number;
  rule?: Rule;
  /** The country whose places the field looks up. */
  country?: string;
  /** The field whose chosen place decides which ones this field offers. */
  dependsOn?: string;
  /** The dial code that the phone numbers of this form begin with. */
  dialCode?: string;
  choices?: { value: string; title: string }[];
}

export type Form = ReturnType<typeof createForm>;

/** Draws up a form that the app builds its fields from. Fields appear in the order in which they are listed. */
export function createForm({ say }: Context) {
  const field = (widget: string, title: Text, options: Options = {}): Widget => {
    const { isRequired = true, isDisabled, maxLength = 100, rule, country, dependsOn, dialCode, choices } = options;
    return {
      type: 'string',
      widget,
      title: say(title),
      ...(isDisabled && { disabled: true }),
      // The app takes the first pair for the empty choice.
      ...(choices && {
        enum: ['', ...choices.map(({ value }) => value)],
        enum_titles: ['', ...choices.map((choice) => choice.title)],
      }),
      attr: {
        required: isRequired,
        maxLength,
        ...(rule && { pattern: rule.pattern }),
        ...(country && { country }),
        ...(dependsOn && { dependsOn }),
        ...(dialCode && { usedCountryCode: dialCode }),
        errors: { required: say(REQUIRED), maxLength: say(TOO_LONG), ...(rule && { pattern: say(rule.message) }) },
      },
    };
  };
  return {
    field,
    email: (options: Options = {}) => field('email', labels.email, { rule: EMAIL, ...options }),
    password: (title = labels.password, options: Options = {}) =>
      field('password', title, { rule: PASSWORD, ...options }),
    phone: (options: Options = {}) => field('phone_widget', labels.phone, { rule: PHONE, ...options }),
    hidden: (): Widget => ({ type: 'string', widget: 'hidden' }),
    /** With a `propertyOrder` the group's fields stand behind all others. */
    group: (properties: Widgets, propertyOrder?: number): Widget => ({ type: 'object', properties, propertyOrder }),
    text: (properties: Widgets, defaultValue: Record<string, unknown> = {}) =>
      JSON.stringify({ type: 'object', properties: inOrder(properties), defaultValue }),
  };
}

/** Numbers the fields through all groups, since the app sorts by these numbers. */
function inOrder(widgets: Widgets, counter = { last: 0 }): Widgets {
  return Object.fromEntries(
    Object.entries(widgets).map(([key, widget]) => {
      if (widget.properties) return [key, { ...widget, properties: inOrder(widget.properties, counter) }];
      counter.last += 1;
      return [key, { ...widget, propertyOrder: counter.last }];
    }),
  );
}
