import type { ExternalLoginService } from 'core-api';

/** Every sample customer signs in with it. */
export const SAMPLE_PASSWORD = 'sneakers';

export interface SampleCustomer {
  email: string;
  /** What is special about them, for whoever looks for a customer to sign in with. */
  about: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  gender?: 'MALE' | 'FEMALE' | 'UNDISCLOSED';
  birthdate?: string;
  /** Days since the registration. */
  memberFor: number;
  /** How many addresses stand in their address book, which is another one in each country shop. */
  addressCount?: 1 | 2;
  sizes?: { name: string; type: string; value: string }[];
  brands?: string[];
  /** The token with which the social sign-in's stand-in arrives. */
  externalLogins?: { type: `${ExternalLoginService}`; token: string }[];
  /** Null: the club has no record of the customer. */
  club: { spentEuros: number; vipForDays?: number } | null;
  /** The account signs in, yet the server has no customer to show. */
  isHidden?: boolean;
}

/** Sign in with any of these addresses and the password above, in any country shop. */
export const sampleCustomers: SampleCustomer[] = [
  {
    email: 'alex@example.com',
    about: 'the usual customer: orders in all states, three lists, two addresses, saved sizes and brands',
    firstName: 'Alex',
    lastName: 'Novak',
    phone: '+420601234567',
    gender: 'MALE',
    birthdate: '1994-05-17',
    memberFor: 820,
    addressCount: 2,
    sizes: [
      { name: 'EU', type: 'footwear', value: '42' },
      { name: 'INT', type: 'apparel', value: 'M' },
    ],
    brands: ['101', '103'],
    club: { spentEuros: 385 },
  },
  {
    email: 'vip@example.com',
    about: 'VIP for another 200 days, with one order to collect; signs in with Google too',
    firstName: 'Vera',
    lastName: 'Ipsen',
    phone: '+4915112345678',
    gender: 'FEMALE',
    birthdate: '1988-11-02',
    memberFor: 1460,
    addressCount: 1,
    externalLogins: [{ type: 'GOOGLE', token: 'google-token' }],
    club: { spentEuros: 860, vipForDays: 200 },
  },
  {
    email: 'vip-today@example.com',
    about: 'VIP until tonight',
    firstName: 'Tomas',
    lastName: 'Vecer',
    memberFor: 700,
    club: { spentEuros: 420, vipForDays: 0.2 },
  },
  {
    email: 'vip-expired@example.com',
    about: 'was VIP until three days ago; only finished orders',
    firstName: 'Petra',
    lastName: 'Vcera',
    memberFor: 900,
    club: { spentEuros: 40, vipForDays: -3 },
  },
  {
    email: 'new@example.com',
    about: 'registered today: no name, orders, lists or addresses, and nothing in the club yet',
    memberFor: 0,
    club: null,
  },
  {
    email: 'lists@example.com',
    about: 'lists of every kind: empty, without a product list, with repeats, full, long, without an address, public',
    firstName: 'Lise',
    lastName: 'Tamm',
    memberFor: 300,
    club: { spentEuros: 120 },
  },
  {
    email: 'pickup@example.com',
    about: 'two orders to collect in a store, one ready and one while the store is closed',
    firstName: 'Pia',
    lastName: 'Kupka',
    phone: '+420777888999',
    memberFor: 200,
    addressCount: 1,
    club: { spentEuros: 150 },
  },
  {
    email: 'cart@example.com',
    about: 'a cart with a plain and a customized piece of one size, both kinds of voucher and a service',
    firstName: 'Karel',
    lastName: 'Kosik',
    memberFor: 90,
    addressCount: 1,
    club: { spentEuros: 60 },
  },
  {
    email: 'warning@example.com',
    about: 'a cart with more pieces than are left, which cannot be ordered',
    firstName: 'Wanda',
    lastName: 'Ornig',
    memberFor: 30,
    club: { spentEuros: 0 },
  },
  {
    email: 'hidden@example.com',
    about: 'signs in, yet the server shows no customer',
    memberFor: 10,
    club: null,
    isHidden: true,
  },
];
