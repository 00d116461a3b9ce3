/*
 * Puts pages together from template strings and escapes the values on the way. Markup marks text
 * that is already finished: html returns it and accepts it as a value, so pieces can be nested
 * without being escaped twice. The frame shared by the shop's pages is the last step and gives
 * back a plain string.
 */
import type { Context } from '../context';

export { formatAmount as price } from '../records/money';

/** A piece of a page that needs no escaping any more. */
export class Markup {
  constructor(readonly text: string) {}
}

/**
 * False is allowed so that a piece can be written as a condition followed by && and markup. True
 * is not, as it would appear as a word.
 */
type Value = string | number | null | undefined | false | Markup | Markup[];

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

function render(value: Value): string {
  if (value instanceof Markup) return value.text;
  if (Array.isArray(value)) return value.map(render).join('');
  // Compared one by one and not by truthiness, because 0 has to appear as "0".
  if (value === null || value === undefined || value === false) return '';
  // One pass over the text, so the ampersand of a new entity is not escaped again: a<b & c becomes
  // a&lt;b &amp; c.
  return String(value).replace(/[&<>"']/g, (sign) => ENTITIES[sign] ?? sign);
}

/** Escapes whatever is put in, except other pieces of markup. */
export const html = (parts: TemplateStringsArray, ...values: Value[]) =>
  new Markup(parts.map((part, index) => part + (index < values.length ? render(values[index]) : '')).join(''));

const STYLE = `
*{box-sizing:border-box}
body{margin:0;font:16px/1.5 system-ui,sans-serif;color:#1b1f2a;background:#f4f4f1}
header{padding:18px 20px;background:#1b1f2a;color:#fff;font-weight:800;letter-spacing:.14em;text-transform:uppercase}
header a{color:inherit;text-decoration:none}
main{max-width:560px;margin:0 auto;padding:24px 20px 48px}
h1{font-size:26px;line-height:1.2;margin:0 0 16px}
h2{font-size:17px;margin:28px 0 10px}
label.choice{display:flex;gap:12px;align-items:center;padding:14px;margin-bottom:8px;background:#fff;border:1px solid #dcdcd6;border-radius:10px}
label.choice:has(:checked){border-color:#1b1f2a;box-shadow:inset 0 0 0 1px #1b1f2a}
label.choice input{width:18px;height:18px;margin:0}
label.choice b{margin-left:auto;font-weight:600;white-space:nowrap}
label.field{display:block;margin-bottom:14px;font-size:14px}
label.field input{display:block;width:100%;margin-top:4px;padding:12px;font:inherit;font-size:16px;border:1px solid #c9c9c2;border-radius:10px;background:#fff}
.row{display:flex;justify-content:space-between;gap:16px;padding:10px 0;border-bottom:1px solid #e2e2dc}
.error{padding:12px 14px;margin:0 0 16px;border-radius:10px;background:#fde6e1;color:#8c2413}
button,a.button{display:block;width:100%;margin-top:20px;padding:15px;border:0;border-radius:10px;background:#1b1f2a;color:#fff;font:inherit;font-weight:700;text-align:center;text-decoration:none;cursor:pointer}
button.quiet{margin-top:10px;background:none;color:#1b1f2a;text-decoration:underline}
`;

/**
 * The title is escaped in both places, while the body has to be Markup and goes in as it stands.
 * Wrap raw text with html before passing it.
 */
export const page = ({ shop, house }: Context, title: string, body: Markup) =>
  html`<!doctype html><html lang="${shop.language}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>${title}</title><style>${new Markup(STYLE)}</style></head><body><header><a href="/${shop.code}/">${house}</a></header><main><h1>${title}</h1>${body}</main></body></html>`
    .text;
