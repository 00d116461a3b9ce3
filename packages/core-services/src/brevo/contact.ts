import { Config } from 'core-config';

const API = 'https://in-automate.brevo.com/api/v2';

/** The service files everything under a contact's e-mail: what a guest does is not sent, what the phone is waits. */
let email: string | null = null;
let hasConsent = true;
let attributes: Record<string, unknown> = {};

async function send(path: string, body: Record<string, unknown>) {
  const response = await fetch(`${API}/${path}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'ma-key': Config.BREVO_CLIENT_ID },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`[Brevo] - "${path}" was answered with ${response.status}`);
}

export async function setContact(id: string | null) {
  const former = email;
  email = id;
  if (former && former !== id) await send('identify', { email: former, attributes: { PUSH_TOKEN: '' } });
  if (id) await send('identify', { email: id, attributes });
}

export async function setAttributes(values: Record<string, unknown>) {
  attributes = { ...attributes, ...values };
  if (email && hasConsent) await send('identify', { email, attributes: values });
}

export async function trackContactEvent(event: string, parameters: Record<string, unknown>) {
  if (email && hasConsent) await send('trackEvent', { email, event, eventdata: { data: parameters } });
}

export async function setContactConsent(isGiven: boolean) {
  hasConsent = isGiven;
}
