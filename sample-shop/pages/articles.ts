import { type Text, text } from '../data/text';

/** What the shop's own pages say, by the last part of their address. */
export const articles: Record<string, { title: Text; paragraphs: Text[] }> = {
  terms: {
    title: text('Terms and conditions', 'Obchodní podmínky', 'Geschäftsbedingungen', 'Obchodné podmienky'),
    paragraphs: [
      text(
        'You buy from the shop whose name stands above. Your order is binding once you press the last button, and you get a confirmation by e-mail at once.',
        'Nakupujete v obchodě, jehož jméno vidíte nahoře. Objednávka je závazná po stisknutí posledního tlačítka a potvrzení vám hned pošleme e-mailem.',
        'Du kaufst bei dem Shop, dessen Name oben steht. Mit dem letzten Knopf ist deine Bestellung verbindlich, die Bestätigung kommt sofort per E-Mail.',
        'Nakupujete v obchode, ktorého meno vidíte hore. Objednávka je záväzná po stlačení posledného tlačidla a potvrdenie vám hneď pošleme e-mailom.',
      ),
      text(
        'You may send everything back within 30 days, club members within 60. Pieces that were printed for you stay with you.',
        'Všechno můžete do 30 dnů vrátit, členové klubu do 60. Kusy potištěné na přání vám zůstanou.',
        'Du kannst alles innerhalb von 30 Tagen zurückschicken, Clubmitglieder innerhalb von 60. Für dich Bedrucktes bleibt bei dir.',
        'Všetko môžete do 30 dní vrátiť, členovia klubu do 60. Kusy potlačené na želanie vám zostanú.',
      ),
    ],
  },
  privacy: {
    title: text('Privacy', 'Ochrana soukromí', 'Datenschutz', 'Ochrana súkromia'),
    paragraphs: [
      text(
        'We keep what we need to send your order and to answer your questions, and nothing longer than the law asks for. Delete your account in the app, and your data goes with it.',
        'Uchováváme jen to, co potřebujeme k doručení objednávky a k odpovědím na vaše dotazy, a ne déle, než žádá zákon. Smažte v aplikaci účet a vaše údaje zmizí s ním.',
        'Wir speichern, was wir für deine Bestellung und deine Fragen brauchen, und nichts länger als vorgeschrieben. Lösche dein Konto in der App, und deine Daten verschwinden mit.',
        'Uchovávame len to, čo potrebujeme na doručenie objednávky a na odpovede na vaše otázky, a nie dlhšie, než žiada zákon. Zmažte v aplikácii účet a vaše údaje zmiznú s ním.',
      ),
    ],
  },
  returns: {
    title: text('Returns', 'Vrácení zboží', 'Rückgabe', 'Vrátenie tovaru'),
    paragraphs: [
      text(
        'Put the things back into their box, stick the label from the parcel on it and hand it in at any pickup point. The money is back within five days.',
        'Vložte věci zpět do krabice, nalepte štítek z balíku a odevzdejte ji na kterémkoli výdejním místě. Peníze máte zpět do pěti dnů.',
        'Lege alles zurück in den Karton, klebe das beiliegende Etikett darauf und gib ihn an einem Abholpunkt ab. Das Geld ist binnen fünf Tagen zurück.',
        'Vložte veci späť do škatule, nalepte štítok z balíka a odovzdajte ju na ktoromkoľvek výdajnom mieste. Peniaze máte späť do piatich dní.',
      ),
    ],
  },
  shipping: {
    title: text('Shipping', 'Doprava', 'Versand', 'Doprava'),
    paragraphs: [
      text(
        'Orders that reach us before three leave on the same day. Larger ones travel for free: the cart tells you how much is missing.',
        'Objednávky do třetí hodiny odcházejí týž den. Větší jedou zdarma: kolik chybí, vidíte v košíku.',
        'Was bis drei Uhr bestellt ist, geht am selben Tag hinaus. Größere Bestellungen reisen kostenlos: Der Warenkorb sagt dir, wie viel fehlt.',
        'Objednávky do tretej hodiny odchádzajú v ten istý deň. Väčšie idú zadarmo: koľko chýba, vidíte v košíku.',
      ),
    ],
  },
  wrapping: {
    title: text('Gift wrapping', 'Dárkové balení', 'Geschenkverpackung', 'Darčekové balenie'),
    paragraphs: [
      text(
        'A plain box, a ribbon, and no price inside. Switch it on in the cart.',
        'Jednoduchá krabice, stuha a žádná cena uvnitř. Zapnete ho v košíku.',
        'Eine schlichte Schachtel, ein Band und kein Preis darin. Du schaltest sie im Warenkorb ein.',
        'Jednoduchá škatuľa, stuha a žiadna cena vnútri. Zapnete ho v košíku.',
      ),
    ],
  },
  'release-rules': {
    title: text('How we draw', 'Jak losujeme', 'So losen wir aus', 'Ako žrebujeme'),
    paragraphs: [
      text(
        'Everybody who registers in time has one chance, VIP members of the club have ten. Your card is charged only if you win.',
        'Každý, kdo se včas zaregistruje, má jednu šanci, VIP členové klubu deset. Z karty strhneme peníze, jen když vyhrajete.',
        'Wer sich rechtzeitig anmeldet, hat eine Chance, VIP-Mitglieder haben zehn. Deine Karte wird nur belastet, wenn du gewinnst.',
        'Každý, kto sa včas zaregistruje, má jednu šancu, VIP členovia klubu desať. Z karty strhneme peniaze, len keď vyhráte.',
      ),
    ],
  },
  cashback: {
    title: text('Money back', 'Peníze zpět', 'Geld zurück', 'Peniaze späť'),
    paragraphs: [text('Five percent of what you pay comes back as a voucher two weeks after the delivery.')],
  },
  vouchers: {
    title: text('Vouchers', 'Poukazy', 'Gutscheine', 'Poukazy'),
    paragraphs: [text('Type the code into your cart, below your things. Several codes go together.')],
  },
  contact: {
    title: text('Contact', 'Kontakt', 'Kontakt', 'Kontakt'),
    paragraphs: [
      text(
        'Write to help@example.com. On working days somebody answers within a few hours.',
        'Napište na help@example.com. V pracovní dny odpovídáme během několika hodin.',
        'Schreib an help@example.com. An Werktagen antworten wir innerhalb weniger Stunden.',
        'Napíšte na help@example.com. V pracovné dni odpovedáme do niekoľkých hodín.',
      ),
    ],
  },
  parcel: {
    title: text('Your parcel', 'Váš balík', 'Dein Paket', 'Váš balík'),
    paragraphs: [
      text(
        'It has left our warehouse and is on its way to you.',
        'Opustil náš sklad a je na cestě k vám.',
        'Es hat unser Lager verlassen und ist auf dem Weg zu dir.',
        'Opustil náš sklad a je na ceste k vám.',
      ),
    ],
  },
};
