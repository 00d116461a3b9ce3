/*
 * Lists the voucher codes with their terms and looks one up by what was typed. The entries
 * describe conditions without enforcing them: `findVoucher` also returns expired codes and those
 * for members. Its caller has to check the flags and the minimum sum before taking anything off.
 */
import { CLUB_VOUCHER } from './club';
import { type Text, text } from './text';

export interface SampleVoucher {
  /**
   * Has to be in capitals, because `findVoucher` compares it with the typed code in upper case.
   */
  code: string;
  /** A coupon takes a share off; a voucher is worth a sum. */
  type: 'COUPON' | 'VOUCHER';
  /**
   * Goes with 'COUPON', as `euros` goes with 'VOUCHER'. The type doesn't enforce the pairing, so a
   * new entry has to keep to it.
   */
  percent?: number;
  euros?: number;
  /** What the goods must come to. */
  fromEuros?: number;
  /** Only off the products that are advertised with this code. */
  isForMarkedProducts?: boolean;
  isForMembers?: boolean;
  /**
   * Left out means no, as with the other flags.
   */
  hasExpired?: boolean;
  name: Text;
  description: Text;
}

/**
 * The name is the same in each language, since `text` repeats its first argument for the others.
 */
const plain = (name: string): Pick<SampleVoucher, 'name' | 'description'> => ({
  name: text(name),
  description: text(''),
});

/**
 * One number sets both the discount and its name in four languages, so they can't disagree: 15
 * gives '15% off' and 'Sleva 15 %'.
 */
const forMarked = (code: string, percent: number, isForMembers = false): SampleVoucher => ({
  code,
  type: 'COUPON',
  percent,
  isForMarkedProducts: true,
  isForMembers,
  name: text(`${percent}% off`, `Sleva ${percent} %`, `${percent} % Rabatt`, `Zľava ${percent} %`),
  description: text('selected styles', 'vybrané modely', 'ausgewählte Modelle', 'vybrané modely'),
});

/** Codes that the cart accepts, and some that it refuses. */
export const vouchers: SampleVoucher[] = [
  {
    code: 'WELCOME10',
    type: 'COUPON',
    percent: 10,
    name: text('10% off', 'Sleva 10 %', '10 % Rabatt', 'Zľava 10 %'),
    description: text('everything', 'na všechno', 'auf alles', 'na všetko'),
  },
  { code: 'GIFT20', type: 'VOUCHER', euros: 20, ...plain('GIFT20') },
  {
    code: CLUB_VOUCHER.code,
    type: 'VOUCHER',
    euros: CLUB_VOUCHER.euros,
    fromEuros: CLUB_VOUCHER.fromEuros,
    isForMembers: true,
    name: text('Club voucher', 'Klubový poukaz', 'Club-Gutschein', 'Klubový poukaz'),
    description: text('for members', 'pro členy', 'für Mitglieder', 'pre členov'),
  },
  forMarked('SEASON10', 10),
  forMarked('INAPP10', 10),
  forMarked('EXTRA20', 20),
  forMarked('MEMBERS15', 15, true),
  { code: 'LUCKY15', type: 'COUPON', percent: 15, ...plain('LUCKY15') },
  { code: 'SUMMER', type: 'COUPON', percent: 30, hasExpired: true, ...plain('SUMMER') },
];

/**
 * Spaces around the code and its case don't matter: ' welcome10 ' finds WELCOME10. The result is
 * undefined for an unknown code.
 */
export const findVoucher = (code: string) => {
  const typed = code.trim().toUpperCase();
  return vouchers.find((voucher) => voucher.code === typed);
};
