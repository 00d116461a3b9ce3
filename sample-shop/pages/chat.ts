/*
 * Draws a chat that runs wholly in the browser. The server supplies the greeting, the field and
 * the translated stock answer; the script then keeps the conversation in local storage, shows it
 * again on the next visit and replies to each message after 600 milliseconds with that same
 * answer.
 */
import type { Context } from '../context';
import { text } from '../data/text';
import { html, Markup, page } from './html';

const CHAT = text('Chat with us', 'Napište nám', 'Schreib uns', 'Napíšte nám');
const SEND = text('Send', 'Odeslat', 'Senden', 'Odoslať');
const HELLO = text(
  'How can we help you?',
  'S čím vám můžeme pomoct?',
  'Wie können wir dir helfen?',
  'S čím vám môžeme pomôcť?',
);
const ANSWER = text(
  'Thank you, somebody will look into it.',
  'Děkujeme, podíváme se na to.',
  'Danke, wir sehen uns das an.',
  'Ďakujeme, pozrieme sa na to.',
);

const STYLE = `
ol{list-style:none;margin:0 0 20px;padding:0;display:grid;gap:8px}
li{max-width:80%;padding:10px 14px;border-radius:14px;background:#fff;justify-self:start}
li.own{background:#1b1f2a;color:#fff;justify-self:end}
`;

/** What was said stays in the browser's storage, as in the outside service that this page stands in for. */
const SCRIPT = `
const list = document.querySelector('ol');
const said = JSON.parse(localStorage.getItem('chat') || '[]');
const show = ({ words, own }) => {
  const item = list.appendChild(document.createElement('li'));
  item.textContent = words;
  item.classList.toggle('own', own);
};
const say = (words, own) => {
  said.push({ words, own });
  localStorage.setItem('chat', JSON.stringify(said));
  show({ words, own });
};
said.forEach(show);
document.querySelector('form').addEventListener('submit', (event) => {
  event.preventDefault();
  const words = event.target.words.value.trim();
  if (!words) return;
  say(words, true);
  event.target.reset();
  setTimeout(() => say(list.dataset.answer, false), 600);
});
`;

export function chatPage(context: Context) {
  const { customer, say } = context;
  // A customer called Alex reads "Alex, How can we help you?". Without a customer or a first name,
  // filter drops the gap and the comma goes with it.
  const hello = [customer?.firstName, say(HELLO)].filter(Boolean).join(', ');
  // The answer travels in data-answer, where the script reads it as list.dataset.answer, so the
  // script needs no words of its own. The greeting is part of the page and is not stored; saved
  // messages are appended below it.
  const body = html`<style>${new Markup(STYLE)}</style><ol data-answer="${say(ANSWER)}"><li>${hello}</li></ol><form><label class="field"><input name="words" aria-label="${say(CHAT)}" autocomplete="off"></label><button>${say(SEND)}</button></form><script>${new Markup(SCRIPT)}</script>`;
  return page(context, say(CHAT), body);
}
