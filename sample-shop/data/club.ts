/*
 * Holds what the shop's club promises, as plain data: the VIP threshold and period, the newcomer's
 * voucher, the cashback rate, and the benefits and questions in words. Nothing is calculated here.
 * The numbers and the sentences are not linked, so changing a number leaves the old wording in
 * place. The words are built by text() once, when the module loads, with the languages in the
 * order English, Czech, German, Slovak.
 */
import { type Text, text } from './text';

/**
 * The answer about becoming VIP points to the profile instead of naming this sum, so no sentence
 * here changes with it. Among the sample customers, 860 euros spent lies above it and 385 lies 115
 * short.
 */
export const VIP_EUROS = 500;
/**
 * The same answer spells this period out as "twelve months" in four languages, so change both
 * together.
 */
export const VIP_MONTHS = 12;
/** A new member's voucher, and the order that it needs. */
export const CLUB_VOUCHER = { code: 'CLUB10', euros: 10, fromEuros: 50 };
/**
 * A whole percentage, not a fraction: 5 percent of 80 euros is 80 * 5 / 100 = 4 euros. The first
 * benefit repeats the rate in its title and its description.
 */
export const CASHBACK_PERCENT = 5;

/**
 * Readers must cope with a null icon, as the last entry has none. Only the position of an argument
 * tells the languages apart, so two swapped translations still compile.
 */
export const benefits: { title: Text; lead: Text; description: Text; icon: string | null }[] = [
  {
    title: text('5% back', '5 % zpět', '5 % zurück', '5 % späť'),
    lead: text('From every order', 'Z každé objednávky', 'Bei jeder Bestellung', 'Z každej objednávky'),
    description: text(
      'Five percent of what you pay comes back as a voucher two weeks after the delivery.',
      'Pět procent z toho, co zaplatíte, se vám dva týdny po doručení vrátí jako poukaz.',
      'Fünf Prozent deines Einkaufs kommen zwei Wochen nach der Lieferung als Gutschein zurück.',
      'Päť percent z toho, čo zaplatíte, sa vám dva týždne po doručení vráti ako poukaz.',
    ),
    icon: 'coin',
  },
  {
    title: text('Longer returns', 'Delší vrácení', 'Längere Rückgabe', 'Dlhšie vrátenie'),
    lead: text('60 days instead of 30', '60 dní místo 30', '60 Tage statt 30', '60 dní namiesto 30'),
    description: text(
      'Wear them around the house for a while. You have sixty days to change your mind.',
      'Noste je chvíli doma. Na rozmyšlenou máte šedesát dní.',
      'Trag sie erst mal zu Hause. Du hast sechzig Tage Zeit, es dir anders zu überlegen.',
      'Noste ich chvíľu doma. Na rozmyslenie máte šesťdesiat dní.',
    ),
    icon: 'return',
  },
  {
    title: text('Early access', 'Přednostní přístup', 'Früher dabei', 'Prednostný prístup'),
    lead: text('Sales open a day sooner', 'Výprodeje o den dřív', 'Sales einen Tag früher', 'Výpredaje o deň skôr'),
    description: text(
      'Members see the sale a day before everyone else, while all sizes are still there.',
      'Členové vidí výprodej o den dřív než ostatní, dokud jsou všechny velikosti.',
      'Mitglieder sehen den Sale einen Tag früher, solange noch alle Größen da sind.',
      'Členovia vidia výpredaj o deň skôr ako ostatní, kým sú všetky veľkosti.',
    ),
    icon: 'clock',
  },
  {
    title: text(
      'Orders in one place',
      'Objednávky na jednom místě',
      'Alle Bestellungen',
      'Objednávky na jednom mieste',
    ),
    lead: text('With their receipts', 'I s doklady', 'Mit Rechnungen', 'Aj s dokladmi'),
    description: text(
      'Every order, its way to you and its receipt are in your profile.',
      'Každou objednávku, její cestu k vám i doklad najdete v profilu.',
      'Jede Bestellung, ihr Weg zu dir und die Rechnung stehen in deinem Profil.',
      'Každú objednávku, jej cestu k vám aj doklad nájdete v profile.',
    ),
    icon: null,
  },
];

/**
 * The null in the type makes readers deal with an unanswered question before they use its answer.
 */
export const questions: { question: Text; answer: Text | null }[] = [
  {
    question: text('What does the club cost?', 'Kolik klub stojí?', 'Was kostet der Club?', 'Koľko klub stojí?'),
    answer: text(
      'Nothing. An account is all you need.',
      'Nic. Stačí vám účet.',
      'Nichts. Ein Konto genügt.',
      'Nič. Stačí vám účet.',
    ),
  },
  {
    question: text('How do I become VIP?', 'Jak se stanu VIP?', 'Wie werde ich VIP?', 'Ako sa stanem VIP?'),
    answer: text(
      'Spend the amount shown in your profile within twelve months. Returned pieces don’t count.',
      'Nakupte během dvanácti měsíců za částku, kterou vidíte v profilu. Vrácené kusy se nepočítají.',
      'Kaufe innerhalb von zwölf Monaten für den Betrag in deinem Profil ein. Retouren zählen nicht.',
      'Nakúpte počas dvanástich mesiacov za sumu, ktorú vidíte v profile. Vrátené kusy sa nepočítajú.',
    ),
  },
  {
    question: text('Can I leave again?', 'Mohu z klubu odejít?', 'Kann ich wieder austreten?', 'Môžem z klubu odísť?'),
    answer: text(
      'At any time. Delete your account in the profile, and your data goes with it.',
      'Kdykoli. Smažte v profilu účet a s ním zmizí i vaše údaje.',
      'Jederzeit. Lösche dein Konto im Profil, deine Daten verschwinden mit.',
      'Kedykoľvek. Zmažte v profile účet a s ním zmiznú aj vaše údaje.',
    ),
  },
  // The app leaves out what nobody has answered yet.
  { question: text('Are there stickers?', 'Budou samolepky?', 'Gibt es Sticker?', 'Budú nálepky?'), answer: null },
];
