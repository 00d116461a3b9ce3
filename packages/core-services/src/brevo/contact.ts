import { Config } from 'core-config';
import { safeParse } from 'core-utils';
import { getItem, setItem } from 'expo-secure-store';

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

const LEFT = 'push-contacts-left';

const readLeft = () => safeParse<string[]>(getItem(LEFT)) ?? [];
const writeLeft = (contacts: string[]) => setItem(LEFT, JSON.stringify(contacts));

/**
 * The service sends a customer's messages to this phone until it is told otherwise. A sign-out without a network can't
 * tell it, so whoever left is kept until the service has heard of it.
 */
async function tellWhoLeft() {
  for (const contact of readLeft()) {
    await send('identify', { email: contact, attributes: { PUSH_TOKEN: '' } });
    writeLeft(readLeft().filter((other) => other !== contact));
  }
}

export async function setContact(id: string | null) {
  const left = new Set([...readLeft(), email].filter((contact) => contact !== null && contact !== id) as string[]);
  email = id;
  if (left.size > 0) {
    writeLeft([...left]);
    await tellWhoLeft();
  }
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
