import { randomUUID } from 'node:crypto';

import type { Context } from '../context';
import { labels } from './labels';
import { createForm } from './schema';

export function loginForm(context: Context) {
  const form = createForm(context);
  // The server judges a password at sign-in, not the form: older ones may be shorter than today's.
  return form.text({ email: form.email(), password: form.password(labels.password, { rule: undefined }) });
}

export function registrationForm(context: Context) {
  const form = createForm(context);
  const part = { type: 'string', widget: 'choice' };
  return form.text(
    {
      email: form.email(),
      password: form.password(),
      firstName: form.field('string', labels.firstName),
      lastName: form.field('string', labels.lastName),
      // The website's form asks for these too. The app leaves them out: it has screens of its own for them.
      birth: form.group({ day: part, month: part, year: part }),
      newsletter: { type: 'boolean', widget: 'checkbox', title: context.say(labels.newsletter) },
      _csrf_token: form.hidden(),
    },
    { email: '', password: '', firstName: '', lastName: '', _csrf_token: randomUUID() },
  );
}

export function forgottenPasswordForm(context: Context) {
  const form = createForm(context);
  return form.text({ email: form.email() }, { email: context.customer?.email ?? '' });
}

export function newPasswordForm(context: Context) {
  const form = createForm(context);
  return form.text({ value: form.password(), verify: form.password(labels.passwordAgain) });
}

export function stockAlertForm(context: Context) {
  const form = createForm(context);
  return form.text(
    { email: form.email(), phone: form.phone({ isRequired: false }) },
    { email: context.customer?.email ?? '', phone: '' },
  );
}
