import { Device, type RaffleRegistrationInput } from 'core-api';
import { Device as Phone } from 'core-theme';
import { joinPhoneNumber } from 'core-ui';
import { isString } from 'core-utils';

interface Registration {
  raffleId: string;
  sizeId: string;
  registrationId?: string;
  /** Of the shipping form. */
  values: Record<string, unknown>;
  grantedConsents?: string[];
  verificationToken?: string;
}

/** What a registration is sent as, to be checked or to be saved. */
export function mapFormValuesToRegistrationInput({
  values,
  registrationId,
  grantedConsents,
  verificationToken,
  ...ids
}: Registration): RaffleRegistrationInput {
  const read = (name: string) => {
    const value = values[name];
    // Servers may send a house number as a number.
    const text = typeof value === 'number' ? String(value) : value;
    return isString(text) && text !== '' ? text : null;
  };
  const need = (name: string) => {
    const value = read(name);
    if (!value) throw new Error('Required fields are missing');
    return value;
  };
  const [phone, dialCode] = [need('phone'), need('dialCode')];
  return {
    ...ids,
    birthday: read('birthday'),
    delivery: {
      additional: read('additional'),
      area: read('area'),
      city: need('city'),
      countryIsoCode: read('countryIsoCode'),
      postcode: read('postcode'),
      region: read('region'),
      stateIsoCode: read('stateIsoCode'),
      street: need('street'),
      streetNumber: read('streetNumber'),
    },
    device: Phone.isApple ? Device.Ios : Device.Android,
    email: need('email'),
    firstName: need('firstName'),
    lastName: need('lastName'),
    phone: joinPhoneNumber(dialCode, phone),
    grantedConsents: grantedConsents ?? null,
    registrationId: registrationId ?? null,
    verificationToken: verificationToken ?? null,
  };
}
