/*
 * Keeps the past orders of the sample shoppers as plain data, together with a title in four
 * languages for every order state. Each shopper's email address leads to a list of orders, written
 * newest first. An order gives its age in days instead of a date, and its products by their place
 * in the catalogue. The rows share a few constants for the delivery and payment ids and for the
 * usual course of a delivered order.
 */
import type { OrderStateType } from 'core-api';

import { type Text, text } from './text';

/**
 * The template type takes the string values of OrderStateType, so the rows below can write
 * 'PACKED' as plain text and the import is needed for types only.
 */
export type State = `${OrderStateType}`;

/**
 * Record over State demands a title for every state: one that is added to OrderStateType stops the
 * type check here until it has its four texts.
 */
export const stateTitles: Record<State, Text> = {
  WAITING_FOR_PAYMENT: text('Waiting for payment', 'Čeká na platbu', 'Wartet auf Zahlung', 'Čaká na platbu'),
  BEING_PREPARED: text('Being prepared', 'Připravujeme', 'Wird vorbereitet', 'Pripravujeme'),
  PACKED: text('Packed', 'Zabaleno', 'Verpackt', 'Zabalené'),
  BEING_DELIVERED: text('On its way', 'Na cestě k vám', 'Unterwegs', 'Na ceste k vám'),
  DELIVERED: text('Delivered', 'Doručeno', 'Geliefert', 'Doručené'),
  READY_FOR_PERSONAL_PICKUP: text(
    'Ready in the store',
    'Připraveno v prodejně',
    'Im Laden bereit',
    'Pripravené v predajni',
  ),
  PERSONAL_PICKUP_IN_PROGRESS: text(
    'Being brought to the till',
    'Neseme ji na pokladnu',
    'Kommt an die Kasse',
    'Nesieme ju na pokladňu',
  ),
  PICKED_UP: text('Picked up', 'Vyzvednuto', 'Abgeholt', 'Vyzdvihnuté'),
  CANCELED: text('Cancelled', 'Zrušeno', 'Storniert', 'Zrušené'),
  RETURNED: text('Returned', 'Vráceno', 'Zurückgeschickt', 'Vrátené'),
};

/**
 * The optional fields are left out in the plain case, so a reader must take undefined as no. A
 * fraction in `day` sets orders of the same day apart: 0.1 is 2.4 hours ago.
 */
export interface SampleOrder {
  /** Days ago. */
  day: number;
  /** Places in the catalogue, spread so that orders look different. */
  products: number[];
  /**
   * Every state the order went through, oldest first, so the last one is where it stands now.
   * ['WAITING_FOR_PAYMENT', 'CANCELED'] is a cancelled order that was never paid.
   */
  states: State[];
  carrierId: string;
  paymentId: string;
  vouchers?: string[];
  services?: string[];
  /** The store can hand it over now. */
  isReady?: boolean;
  /** The first product was taken out again. */
  hasRemoval?: boolean;
  hasBilling?: boolean;
  /** Its receipt is listed, and missing when it is asked for. */
  isInvoiceLost?: boolean;
}

/**
 * Spread at the start of a row, so a row can still replace either id by naming it afterwards.
 */
const home = { carrierId: '11', paymentId: '21' };
/**
 * Goes with the rows that pass through READY_FOR_PERSONAL_PICKUP; the rows with `home` never have
 * that state.
 */
const store = { carrierId: '15', paymentId: '25' };
/**
 * Many rows hold this very array, so changing it in place would change all of them. The returned
 * order spreads it into a new array before it adds 'RETURNED'.
 */
const delivered: State[] = ['BEING_PREPARED', 'PACKED', 'BEING_DELIVERED', 'DELIVERED'];

/** Alex has an order in every state, on two pages; the finished ones of one month fall on both. */
const everyState: SampleOrder[] = [
  { ...home, day: 0.1, products: [4, 61], states: ['WAITING_FOR_PAYMENT'] },
  { ...home, day: 0.6, products: [12, 90, 207], states: ['BEING_PREPARED'], hasRemoval: true },
  { ...home, day: 1, products: [33], states: ['BEING_PREPARED', 'PACKED'] },
  {
    ...home,
    day: 1.4,
    products: [45, 150],
    states: ['BEING_PREPARED', 'PACKED', 'BEING_DELIVERED'],
    vouchers: ['WELCOME10'],
    services: ['31', '32'],
    hasBilling: true,
  },
  { ...store, day: 1.8, products: [71], states: ['BEING_PREPARED', 'READY_FOR_PERSONAL_PICKUP'], isReady: true },
  {
    ...store,
    day: 2,
    products: [82],
    states: ['BEING_PREPARED', 'READY_FOR_PERSONAL_PICKUP', 'PERSONAL_PICKUP_IN_PROGRESS'],
    isReady: true,
  },
  {
    ...home,
    day: 40,
    products: [165, 194, 215, 293, 320, 323],
    states: delivered,
    vouchers: ['GIFT20'],
    services: ['31'],
    hasBilling: true,
  },
  { ...store, day: 41, products: [151], states: ['BEING_PREPARED', 'READY_FOR_PERSONAL_PICKUP', 'PICKED_UP'] },
  { ...home, day: 42, products: [223], states: ['WAITING_FOR_PAYMENT', 'CANCELED'] },
  { ...home, day: 43, products: [276], states: [...delivered, 'RETURNED'] },
  { ...home, day: 44, products: [328], states: delivered, isInvoiceLost: true },
  { ...home, day: 45, products: [298, 385], states: delivered },
  { ...home, day: 120, products: [304], states: delivered },
  { ...home, day: 240, products: [270], states: delivered },
  { ...home, day: 400, products: [44], states: delivered },
];

/**
 * An address without a row gives undefined, whatever the type says. The two pickup orders are both
 * in READY_FOR_PERSONAL_PICKUP but only one has `isReady`, so the state alone doesn't tell whether
 * the store can hand an order over.
 */
export const sampleOrders: Record<string, SampleOrder[]> = {
  'alex@example.com': everyState,
  'vip@example.com': [
    { ...store, day: 0.8, products: [151], states: ['BEING_PREPARED', 'READY_FOR_PERSONAL_PICKUP'], isReady: true },
    { ...home, day: 20, products: [14, 200], states: delivered },
    { ...home, day: 80, products: [24], states: delivered },
  ],
  'vip-expired@example.com': [
    { ...home, day: 210, products: [62], states: delivered },
    { ...home, day: 380, products: [63, 91], states: delivered },
  ],
  'pickup@example.com': [
    { ...store, day: 1, products: [52], states: ['BEING_PREPARED', 'READY_FOR_PERSONAL_PICKUP'], isReady: true },
    { ...store, day: 1.1, products: [53, 54], states: ['BEING_PREPARED', 'READY_FOR_PERSONAL_PICKUP'] },
  ],
};
