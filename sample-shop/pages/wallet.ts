/*
 * Draws a small page with three links back to the app, which learns the outcome from the query of
 * the link that was followed. Paying hands back the token, the empty account hands it back with a
 * prefix, and cancelling adds `opType`. The page only reads the session stored under the token and
 * changes nothing itself.
 */
import { text, textIn } from '../data/text';
import type { World } from '../world';
import { html, Markup } from './html';

const PAY = text('Pay', 'Zaplatit', 'Bezahlen', 'Zaplatiť');
const EMPTY = text('Pay from an empty account', 'Zaplatit z prázdného účtu', 'Von leerem Konto bezahlen');
const CANCEL = text('Cancel', 'Zrušit', 'Abbrechen', 'Zrušiť');

const STYLE = `
*{box-sizing:border-box}
body{margin:0;min-height:100vh;display:grid;place-items:center;font:16px/1.4 system-ui,sans-serif;background:#eef2f8;color:#13294b}
main{width:min(340px,100%);padding:32px 24px;text-align:center}
h1{font-size:32px;margin:0 0 24px}
a{display:block;padding:14px;margin-top:10px;border-radius:24px;color:inherit}
a:first-of-type{background:#13294b;color:#fff;text-decoration:none;font-weight:700}
`;

/** Where the app takes over again; on phones that address begins with the app's scheme. */
const WAY_BACK = '/x-callback-url/paypal-sdk/paypal-checkout';

/**
 * Stands in for the wallet's website: /wallet?token=ORDER, with the order number of the payment session. `redirect_uri`
 * names the way back for phones.
 */
export function walletPage({ wallets }: World, { searchParams }: URL) {
  const token = searchParams.get('token') ?? '';
  const wallet = wallets.get(token);
  // An unknown or absent token gives no page at all, and the caller has to deal with that.
  if (!wallet) return undefined;
  // Only the part before the hyphen counts: "cs-CZ" gives "cs".
  const language = searchParams.get('locale')?.split('-')[0] ?? 'en';
  const wanted = searchParams.get('redirect_uri');
  // A phone's address is taken if it ends in `://x-callback-url/paypal-sdk/paypal-checkout`,
  // whatever its scheme; otherwise the link is a path on the host that served this page.
  const back = wanted?.endsWith(`:/${WAY_BACK}`) ? wanted : WAY_BACK;
  const link = (words: typeof PAY, query: Record<string, string>) =>
    html`<a href="${`${back}?${new URLSearchParams(query)}`}">${textIn(language, words)}</a>`;
  return html`<!doctype html><html lang="${language}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>Wallet</title><style>${new Markup(STYLE)}</style></head><body><main><h1>${wallet.total}</h1>${link(PAY, { token, return_uri: wallet.returnUrl })}${link(EMPTY, { token: `REFUSED-${token}`, return_uri: wallet.returnUrl })}${link(CANCEL, { opType: 'cancel', token })}</main></body></html>`
    .text;
}
