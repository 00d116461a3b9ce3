import { type Text, text } from './text';

export interface SampleCarrier {
  id: string;
  name: Text;
  icon: string | null;
  euros: number;
  /** Working days until it arrives. */
  days: number;
  /** Costs nothing once the cart has reached free shipping. */
  canBeFree: boolean;
  network?: string;
  isStore?: boolean;
  /** Only within the shop's own country. */
  isLocal?: boolean;
  /** The country shops that offer it; all of them without a list. */
  shops?: string[];
  /** On offer, and refused when it is chosen. */
  isBusy?: boolean;
}

export const carriers: SampleCarrier[] = [
  {
    id: '11',
    name: text('To your door', 'Až ke dveřím', 'Bis zur Haustür', 'Až k dverám'),
    icon: 'courier',
    euros: 4,
    days: 2,
    canBeFree: true,
  },
  {
    id: '12',
    name: text('To your door, express', 'Ke dveřím expres', 'Express bis zur Haustür', 'K dverám expres'),
    icon: 'courier',
    euros: 8,
    days: 1,
    canBeFree: false,
  },
  {
    id: '13',
    name: text('DPD pickup point', 'Výdejní místo DPD', 'DPD-Abholpunkt', 'Výdajné miesto DPD'),
    icon: 'dpd',
    euros: 3,
    days: 2,
    canBeFree: true,
    network: 'DPD',
    isLocal: true,
  },
  {
    id: '14',
    name: text('GLS locker', 'Box GLS', 'GLS-Paketbox', 'Box GLS'),
    icon: 'gls',
    euros: 3,
    days: 3,
    canBeFree: true,
    network: 'GLS',
    isLocal: true,
  },
  {
    id: '15',
    name: text('Collect in the store', 'Vyzvednout v prodejně', 'Im Laden abholen', 'Vyzdvihnúť v predajni'),
    icon: 'store',
    euros: 0,
    days: 1,
    canBeFree: true,
    isStore: true,
    isLocal: true,
  },
  {
    id: '16',
    name: text('By bicycle, today'),
    icon: null,
    euros: 5,
    days: 0,
    canBeFree: false,
    isLocal: true,
    shops: ['hu'],
    isBusy: true,
  },
];

/** How an order is paid in the app: by a session of this kind, on the shop's payment page, or at the door. */
export type PaymentRoad = 'ADYEN' | 'KLARNA' | 'PAYPAL' | 'TWISTO' | 'PRZELEWY24' | 'PAGE' | 'CASH';

export interface SamplePayment {
  id: string;
  title: Text;
  description: Text;
  icon: string;
  /** Reports name payments by it; the app goes straight to the confirmation for "CoD". */
  type: string;
  euros: number;
  road: PaymentRoad;
  /** The country shops that offer it; all of them without a list. */
  shops?: string[];
}

export const payments: SamplePayment[] = [
  {
    id: '21',
    title: text('Card', 'Kartou', 'Karte', 'Kartou'),
    description: text('Paid at once', 'Zaplatíte hned', 'Sofort bezahlt', 'Zaplatíte hneď'),
    icon: 'card',
    type: 'Adyen',
    euros: 0,
    road: 'ADYEN',
  },
  {
    id: '22',
    title: text('PayPal'),
    description: text('With your PayPal account', 'Z účtu PayPal', 'Mit deinem PayPal-Konto', 'Z účtu PayPal'),
    icon: 'paypal',
    type: 'PayPal',
    euros: 0,
    road: 'PAYPAL',
  },
  {
    id: '23',
    title: text('Klarna'),
    description: text('Pay within 30 days', 'Zaplatíte do 30 dnů', 'Bezahle in 30 Tagen', 'Zaplatíte do 30 dní'),
    icon: 'klarna',
    type: 'Klarna',
    euros: 0,
    road: 'KLARNA',
    shops: ['at', 'be-fr', 'be-nl', 'cs', 'de', 'en-uk', 'es', 'fr', 'it', 'nl', 'pl'],
  },
  {
    id: '24',
    title: text('Bank transfer', 'Bankovním převodem', 'Überweisung', 'Bankovým prevodom'),
    description: text(
      'We ship once the money is here',
      'Odešleme po připsání peněz',
      'Versand nach Zahlungseingang',
      'Odošleme po pripísaní peňazí',
    ),
    icon: 'bank-transfer',
    type: 'BankTransfer',
    euros: 0,
    road: 'PAGE',
  },
  {
    id: '25',
    title: text('Cash on delivery', 'Dobírkou', 'Nachnahme', 'Dobierkou'),
    description: text(
      'To the courier or at the till',
      'Kurýrovi nebo na pokladně',
      'Beim Boten oder an der Kasse',
      'Kuriérovi alebo pri pokladni',
    ),
    icon: 'cash-on-delivery',
    type: 'CoD',
    euros: 2,
    road: 'CASH',
  },
  {
    id: '26',
    title: text('Twisto'),
    description: text('In three parts', 'Na třetiny', 'In drei Teilen', 'Na tretiny'),
    icon: 'phone-wallet',
    type: 'Twisto',
    euros: 0,
    road: 'TWISTO',
    shops: ['cs'],
  },
  {
    id: '27',
    title: text('Przelewy24'),
    description: text('From your bank', 'Z vaší banky', 'Von deiner Bank', 'Z vašej banky'),
    icon: 'bank-transfer',
    type: 'Przelewy24',
    euros: 0,
    road: 'PRZELEWY24',
    shops: ['pl'],
  },
];

export interface SampleService {
  id: string;
  type: string;
  name: Text;
  /** Markdown. */
  description: Text;
  euros: number;
}

const page = '[How it works](https://example.com/guarantee)';
export const GIFT_WRAPPING = '32';

/** Text from a server may hold a link like this one; the app must not follow it. */
const trap = '[Read more](javascript:alert(1))';

export const services: SampleService[] = [
  {
    id: '31',
    type: 'GUARANTEE_60',
    name: text('60 days to return', '60 dní na vrácení', '60 Tage Rückgabe', '60 dní na vrátenie'),
    description: text(
      `## Sixty days\n\nTake your time to decide:\n\n- try them on at home\n- send them back for free\n\n${page} ${trap}`,
      `## Šedesát dní\n\nV klidu se rozhodněte:\n\n- vyzkoušejte doma\n- pošlete zpět zdarma\n\n${page} ${trap}`,
      `## Sechzig Tage\n\nLass dir Zeit:\n\n- probiere zu Hause an\n- schicke kostenlos zurück\n\n${page} ${trap}`,
      `## Šesťdesiat dní\n\nV pokoji sa rozhodnite:\n\n- vyskúšajte doma\n- pošlite späť zadarmo\n\n${page} ${trap}`,
    ),
    euros: 2,
  },
  {
    id: GIFT_WRAPPING,
    type: 'GIFT_WRAP',
    name: text('Gift wrapping', 'Dárkové balení', 'Geschenkverpackung', 'Darčekové balenie'),
    description: text(
      'A plain box, a ribbon and no price inside.',
      'Jednoduchá krabice, stuha a žádná cena uvnitř.',
      'Eine schlichte Schachtel, ein Band und kein Preis darin.',
      'Jednoduchá škatuľa, stuha a žiadna cena vnútri.',
    ),
    euros: 3,
  },
];

export const FREE_SHIPPING_EUROS = 60;

/** A pair of socks for larger orders. */
export const GIFT = {
  id: 'socks',
  fromEuros: 140,
  productId: '119011',
  name: text('Twoply socks', 'Ponožky Twoply', 'Twoply-Socken', 'Ponožky Twoply'),
};
