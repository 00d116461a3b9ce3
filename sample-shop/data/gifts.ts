/*
 * Supplies the contents of the gift guides: shelves of ideas, lifestyles to choose from, budgets
 * and selling points. Shelves and lifestyles name kinds of goods, not single products, so they
 * need no edit when a product of a known kind comes or goes. Events are referred to by name as
 * plain strings, which the compiler does not compare with the list of gift events; renaming an
 * event means changing the names here as well.
 */
import type { Kind } from './kinds';
import { type Text, text } from './text';

/** A shelf of the gift guide: what somebody of this kind would be glad of. */
export interface GiftIdea {
  id: string;
  title: Text;
  /**
   * A kind may stand on several shelves: 'beanie' is on both 'small' and 'warm'.
   */
  kinds: Kind[];
  /** Shown for these events only; without it for all. */
  events?: string[];
}

/**
 * The events are only recorded here, and whoever shows the shelves has to filter by them. For
 * graduation that drops 'warm', for Christmas it drops 'sunny', and for Valentine's Day all nine
 * remain.
 */
export const giftIdeas: GiftIdea[] = [
  {
    id: 'small',
    title: text(
      'Small, but not an afterthought',
      'Malé, ale ne z nouze',
      'Klein, aber mit Liebe',
      'Malé, ale nie z núdze',
    ),
    kinds: ['sock', 'wallet', 'beanie', 'care', 'tote', 'belt'],
  },
  {
    id: 'warm',
    title: text('For those with cold hands', 'Pro zimomřivé', 'Für Frostbeulen', 'Pre zimomravých'),
    kinds: ['puffer', 'beanie', 'sweatshirt', 'hoodie'],
    events: ['christmas', 'valentine'],
  },
  {
    id: 'sneakers',
    title: text(
      'White shoes that will not stay white',
      'Tenisky, které nezůstanou bílé',
      'Sneaker, die nicht weiß bleiben',
      'Tenisky, ktoré nezostanú biele',
    ),
    kinds: ['low', 'high', 'chunky', 'skate'],
  },
  {
    id: 'runners',
    title: text(
      'For early risers in shorts',
      'Pro ranní ptáčata v kraťasech',
      'Für Frühaufsteher in Shorts',
      'Pre ranné vtáčatá v kraťasoch',
    ),
    kinds: ['runner', 'trail', 'leggings', 'sock'],
  },
  {
    id: 'travellers',
    title: text(
      'For those who are never at home',
      'Pro ty, co nejsou nikdy doma',
      'Für alle, die nie zu Hause sind',
      'Pre tých, čo nie sú nikdy doma',
    ),
    kinds: ['backpack', 'crossbody', 'tote', 'jacket'],
  },
  {
    id: 'sunny',
    title: text('For the first warm day', 'Na první teplý den', 'Für den ersten warmen Tag', 'Na prvý teplý deň'),
    kinds: ['sunglasses', 'bucket', 'slide', 'sandal', 'shorts'],
    events: ['graduation', 'valentine'],
  },
  {
    id: 'punctual',
    title: text(
      'For the punctual, and those who should be',
      'Pro dochvilné i ty druhé',
      'Für Pünktliche und alle anderen',
      'Pre dochvíľnych aj tých druhých',
    ),
    kinds: ['watch'],
  },
  {
    id: 'dressed-up',
    title: text('For an evening out', 'Na večer ve městě', 'Für einen Abend in der Stadt', 'Na večer v meste'),
    kinds: ['dress', 'skirt', 'boot', 'crossbody'],
  },
  {
    id: 'undecided',
    title: text(
      'For those who have everything',
      'Pro ty, co všechno mají',
      'Für alle, die schon alles haben',
      'Pre tých, čo všetko majú',
    ),
    kinds: ['giftcard', 'care'],
  },
];

/**
 * One answer that a shopper can pick in the guide. The kinds are optional in the type, so code
 * that reads them must handle their absence, although every lifestyle below has them.
 */
export interface GiftChoice {
  id: string;
  title: Text;
  /** A lifestyle is served by these things. */
  kinds?: Kind[];
}

/**
 * Each key repeats the id of its entry, and lifestylesOf looks entries up by that key. An id
 * without an entry is skipped there without an error, so a misspelt one simply makes the list
 * shorter. The order shown comes from the id lists in that function, not from here: 'valentine'
 * gives date, home, run, and any other name, even an unknown one, gives street, run, hike, home.
 */
const LIFESTYLES: Record<string, GiftChoice> = {
  street: {
    id: 'street',
    title: text('Out and about', 'Pořád venku', 'Immer unterwegs', 'Stále vonku'),
    kinds: ['low', 'high', 'chunky', 'skate', 'hoodie', 'tshirt', 'cap', 'cargo', 'crossbody', 'sunglasses'],
  },
  run: {
    id: 'run',
    title: text('Always running', 'Pořád v běhu', 'Immer am Laufen', 'Stále v behu'),
    kinds: ['runner', 'trail', 'leggings', 'shorts', 'sock', 'croptop', 'cap', 'watch'],
  },
  hike: {
    id: 'hike',
    title: text('Up the hill', 'Do kopce', 'Bergauf', 'Do kopca'),
    kinds: ['trail', 'boot', 'jacket', 'puffer', 'backpack', 'beanie', 'cargo'],
  },
  home: {
    id: 'home',
    title: text('Happily at home', 'Nejradši doma', 'Am liebsten daheim', 'Najradšej doma'),
    kinds: ['sweatshirt', 'hoodie', 'joggers', 'sock', 'slide', 'beanie'],
  },
  date: {
    id: 'date',
    title: text('A table for two', 'Stůl pro dva', 'Ein Tisch für zwei', 'Stôl pre dvoch'),
    kinds: ['dress', 'skirt', 'watch', 'crossbody', 'boot', 'low', 'sunglasses'],
  },
};

/** Each event asks for other tastes. */
export const lifestylesOf = (eventName: string) =>
  (eventName === 'valentine' ? ['date', 'home', 'run'] : ['street', 'run', 'hike', 'home']).flatMap(
    (id) => LIFESTYLES[id] ?? [],
  );

/**
 * Plain euro amounts in rising order, with no currency attached.
 */
export const BUDGETS_IN_EUROS = [25, 50, 100, 200];

/**
 * Unlike the shelves, these carry no events, so nothing here ties them to one occasion.
 */
export const sellingPoints: { id: string; title: Text; description: Text; icon: string }[] = [
  {
    id: 'wrapping',
    title: text('Wrapped by hand', 'Ručně zabalené', 'Von Hand verpackt', 'Ručne zabalené'),
    description: text('Ribbon included', 'I s mašlí', 'Mit Schleife', 'Aj s mašľou'),
    icon: 'face',
  },
  {
    id: 'late',
    title: text('Late is fine', 'Nevadí na poslední chvíli', 'Spät dran? Geht noch', 'Nevadí na poslednú chvíľu'),
    description: text('Sent the same day', 'Odesíláme týž den', 'Versand am selben Tag', 'Odosielame v ten istý deň'),
    icon: 'clock',
  },
  {
    id: 'returns',
    title: text('The wrong size?', 'Špatná velikost?', 'Falsche Größe?', 'Zlá veľkosť?'),
    description: text('Exchanged for free', 'Vyměníme zdarma', 'Umtausch kostenlos', 'Vymeníme zadarmo'),
    icon: 'return',
  },
];
