/*
 * Turns a path of the shop's website into a complete HTTP response. An invoice is looked for
 * first, since it is sent as a PDF and needs no request body; then `answerPage` goes through the
 * other kinds of page. Its answer holds either a location, which becomes a redirect, or a body,
 * which is sent as HTML. Where no page fits, `undefined` travels back up and becomes the 404 page.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';

import { readBody } from '../body';
import type { Context } from '../context';
import { type Text, text } from '../data/text';
import { screenOf } from '../links';
import { findOrder, stateOf } from '../world/orders';
import { articles } from './articles';
import { chatPage } from './chat';
import { type Answer, answerCheckout } from './checkout';
import { html, page } from './html';
import { invoiceOf } from './invoice';
import { answerPayment } from './payment';

const THANKS = text(
  'Thank you for your order',
  'Děkujeme za objednávku',
  'Danke für deine Bestellung',
  'Ďakujeme za objednávku',
);
const IN_APP = text('Open in the app', 'Otevřít v aplikaci', 'In der App öffnen', 'Otvoriť v aplikácii');
const NOT_HERE = text(
  'This page doesn’t exist',
  'Tato stránka neexistuje',
  'Diese Seite gibt es nicht',
  'Táto stránka neexistuje',
);

function articlePage(context: Context, { title, paragraphs }: { title: Text; paragraphs: Text[] }): Answer {
  const body = html`${paragraphs.map((paragraph) => html`<p>${context.say(paragraph)}</p>`)}`;
  return { body: page(context, context.say(title), body) };
}

/** A page that the app has a screen for: the website only points there. */
function screenPage(context: Context, url: URL): Answer | undefined {
  const { link } = screenOf(url.href);
  if (!link) return undefined;
  const body = html`<a class="button" href="/${link}">${context.say(IN_APP)}</a>`;
  return { body: page(context, context.house, body) };
}

function answerPage(context: Context, path: string, url: URL, values: URLSearchParams | undefined) {
  // The defaults let short paths through without checks: `order/payment/12/abc` gives all four
  // parts, while `thank-you` gives one and three empty strings.
  const [first, second = '', third = '', fourth = ''] = path.split('/');
  // Payment has to be tested before the general `order` case below, which would otherwise take
  // "payment" for its own second part. An unknown or canceled order ends as a 404.
  if (first === 'order' && second === 'payment') {
    const order = findOrder(context, third, fourth);
    return order && stateOf(order).type !== 'CANCELED' ? answerPayment(context, order, url, values) : undefined;
  }
  if (first === 'order') return answerCheckout(context, second, values);
  if (path === 'amio-chat') return { body: chatPage(context) };
  if (first === 'thank-you') return { body: page(context, context.say(THANKS), html``) };
  // `Object.hasOwn` keeps inherited names out: `page/constructor` would otherwise find a function
  // instead of an article.
  const article = first === 'page' && Object.hasOwn(articles, second) ? articles[second] : undefined;
  if (article) return articlePage(context, article);
  return screenPage(context, url);
}

function invoiceAt(context: Context, path: string) {
  // The whole path must match, as `invoice/12/a-b.pdf` does with the id "12" and the key "a-b". An
  // order that has no invoice counts as not found.
  const [, id = '', key = ''] = path.match(/^invoice\/(\w+)\/([\w-]+)\.pdf$/) ?? [];
  const order = findOrder(context, id, key);
  return order?.hasInvoice ? order : undefined;
}

/** The country shop's website, as far as the app shows it: checkout, payment, receipts and a few articles. */
export async function servePage(
  context: Context,
  path: string,
  url: URL,
  request: IncomingMessage,
  response: ServerResponse,
) {
  const headers = { ...context.headers, 'cache-control': 'no-store' };
  const invoiced = invoiceAt(context, path);
  if (invoiced)
    return response.writeHead(200, { ...headers, 'content-type': 'application/pdf' }).end(invoiceOf(context, invoiced));
  const values = request.method === 'POST' ? new URLSearchParams(await readBody(request)) : undefined;
  const answer: Answer | undefined = answerPage(context, path, url, values);
  // A 303 makes the browser fetch the new address with GET, so reloading that page doesn't send
  // the form again.
  if (answer?.location) return response.writeHead(303, { ...headers, location: answer.location }).end();
  const body = answer?.body ?? page(context, context.say(NOT_HERE), html``);
  return response.writeHead(answer ? 200 : 404, { ...headers, 'content-type': 'text/html; charset=utf-8' }).end(body);
}
