/*
 * Lists the short notices of each house in four languages, with the page that a press opens, if
 * there is one.
 */
import type { Target } from '../links';
import { type Text, text } from './text';
import type { House } from './types';

/**
 * `target` is always present, so a stripe without a link says null outright and the caller has to
 * check before it makes the stripe pressable.
 */
export interface PromoStripe {
  id: string;
  /**
   * Written in the order English, Czech, German, Slovak, like the other texts here.
   */
  text: Text;
  /** The second stripe of each house only tells something: a press on it leads nowhere. */
  target: Target | null;
}

/**
 * Record over House demands a list for every house, so a new house can't be forgotten. The ids
 * differ across both houses as well as within each.
 */
export const promoStripes: Record<House, PromoStripe[]> = {
  trovana: [
    {
      id: 'returns',
      text: text(
        'Changed your mind? Free returns until the end of January',
        'Rozmysleli jste si to? Vrácení zdarma do konce ledna',
        'Doch anders überlegt? Kostenlose Rückgabe bis Ende Januar',
        'Rozmysleli ste si to? Vrátenie zadarmo do konca januára',
      ),
      target: { to: 'page', path: 'returns' },
    },
    {
      id: 'before-noon',
      text: text(
        'Ordered before noon, sent the same day',
        'Objednáte do poledne, odešleme ještě dnes',
        'Vor zwölf bestellt, am selben Tag verschickt',
        'Objednáte do poludnia, odošleme ešte dnes',
      ),
      target: null,
    },
  ],
  lumisse: [
    {
      id: 'wrapping',
      text: text(
        'We wrap presents for free, ribbon included',
        'Dárky balíme zdarma, i s mašlí',
        'Geschenke verpacken wir gratis, mit Schleife',
        'Darčeky balíme zadarmo, aj s mašľou',
      ),
      target: { to: 'page', path: 'wrapping' },
    },
    {
      id: 'new-friday',
      text: text(
        'New pieces every Friday morning',
        'Nové kousky každý pátek ráno',
        'Jeden Freitagmorgen neue Lieblingsstücke',
        'Nové kúsky každý piatok ráno',
      ),
      target: null,
    },
  ],
};
