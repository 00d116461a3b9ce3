import type { ScratchCardDataFragment } from 'core-api';

import { text } from '../data/text';
import { findVoucher } from '../data/vouchers';
import { scenePicture } from '../pictures/addresses';
import { targetLink } from '../records/link';
import { DAY } from '../time';
import type { Resolvers } from './index';

const CODE = 'LUCKY15';

export const scratchCard: Resolvers = {
  Query: {
    scratchCard: (_, __, context): ScratchCardDataFragment | null => {
      const { origin, say, shop } = context;
      const percent = findVoucher(CODE)?.percent;
      if (!percent) return null;
      const lastDay = new Date(Date.now() + 10 * DAY).toLocaleDateString(shop.language, {
        day: 'numeric',
        month: 'long',
      });
      const button = say(text('Use it now', 'Využít hned', 'Jetzt einlösen', 'Využiť hneď'));
      return {
        id: 'lucky-winter',
        title: say(text('Feeling lucky?', 'Máte šťastnou ruku?', 'Heute Glück?', 'Máte šťastnú ruku?')),
        description: say(
          text(
            'One card, one prize, no blanks',
            'Jeden los, jedna výhra, žádná prohra',
            'Ein Los, ein Gewinn, keine Niete',
            'Jeden žreb, jedna výhra, žiadna prehra',
          ),
        ),
        expiration: `${say(text('Valid until', 'Platí do', 'Gültig bis', 'Platí do'))} ${lastDay}`,
        scratchCardImage: `${origin}${scenePicture('scratch', 'wide')}`,
        prize: {
          title: `−${percent} %`,
          subtitle: say(text('on everything', 'na všechno', 'auf alles', 'na všetko')),
          code: CODE,
          hint: say(
            text(
              'Enter the code in your cart before it runs out.',
              'Zadejte kód v košíku, než přestane platit.',
              'Gib den Code im Warenkorb ein, bevor er abläuft.',
              'Zadajte kód v košíku, kým neprestane platiť.',
            ),
          ),
          image: `${origin}${scenePicture('gift-card', 'square')}`,
          link: targetLink(context, { to: 'category', id: '6000', order: 'popularity-desc' }, button),
        },
      };
    },
  },
};
