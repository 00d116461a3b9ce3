/*
 * Builds a small page with one large button for passing the check and three small ones for
 * cancelling, expiry and failure. Each button carries its outcome as its value, and the page's
 * script hands the value of the pressed one to the app's web view, or to the parent window when
 * there is no web view. The form itself is never sent to a server.
 */
import { randomBytes } from 'node:crypto';

import { type Text, text, textIn } from '../data/text';
import { html, Markup } from './html';

const HUMAN = text('I am human', 'Jsem člověk', 'Ich bin ein Mensch', 'Som človek');
const CANCEL = text('Cancel', 'Zrušit', 'Abbrechen', 'Zrušiť');
const LATE = text('Let it expire', 'Nechat vypršet', 'Ablaufen lassen', 'Nechať vypršať');
const BROKEN = text('Let it fail', 'Nechat selhat', 'Scheitern lassen', 'Nechať zlyhať');

const STYLE = `
*{box-sizing:border-box}
body{margin:0;min-height:100vh;display:grid;place-items:center;font:16px/1.4 system-ui,sans-serif;background:transparent}
form{width:300px;border-radius:12px;overflow:hidden;background:#fff;color:#1b1f2a;box-shadow:0 12px 40px rgba(0,0,0,.25)}
form.dark{background:#24262d;color:#f4f4f1}
button{font:inherit;color:inherit;background:none;border:0;cursor:pointer}
.human{display:flex;align-items:center;gap:14px;width:100%;padding:22px 20px;font-weight:600;text-align:left}
.human::before{content:"";width:26px;height:26px;border:2px solid currentColor;border-radius:6px}
.human:active::before{background:currentColor}
footer{display:flex;justify-content:space-between;padding:10px 12px;border-top:1px solid rgba(128,128,128,.3);font-size:13px;opacity:.75}
`;

/** Posts one text to the app, as the real page does: the token, "cancel", "expired" or "error". */
const SCRIPT = `
document.querySelector('form').addEventListener('submit', (event) => {
  event.preventDefault();
  const outcome = event.submitter.value;
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(outcome);
  else window.parent.postMessage(outcome, location.origin);
});
`;

/** Stands in for the outside service that tells people from machines. Its language and theme come with the address. */
export function captchaPage({ searchParams }: URL) {
  // Only the part before the hyphen counts: "de-AT" gives "de". Without the parameter the page is
  // English.
  const language = searchParams.get('hl')?.split('-')[0] ?? 'en';
  const say = (words: Text) => textIn(language, words);
  const button = (outcome: string, words: Text) => html`<button value="${outcome}">${say(words)}</button>`;
  // Twelve random bytes become 24 hex digits, so each drawing of the page carries a different
  // token of 30 characters.
  const token = `human-${randomBytes(12).toString('hex')}`;
  // Anything but "dark" falls back to light, so no foreign text becomes a class name.
  const theme = searchParams.get('theme') === 'dark' ? 'dark' : 'light';
  // Style and script are wrapped in Markup because html would otherwise turn their quotes and
  // arrows into entities, which browsers do not decode inside these two elements.
  return html`<!doctype html><html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>Captcha</title><style>${new Markup(STYLE)}</style></head><body><form class="${theme}"><button class="human" value="${token}">${say(HUMAN)}</button><footer>${button('cancel', CANCEL)}${button('expired', LATE)}${button('error', BROKEN)}</footer></form><script>${new Markup(SCRIPT)}</script></body></html>`
    .text;
}
