import { Device, type RaffleRegistrationInput } from 'core-api';
import { Device as Phone } from 'core-theme';
import { createLocationInput, createReader, joinPhoneNumber } from 'core-ui';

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
}: Registration): Required<RaffleRegistrationInput> {
  const readText = createReader(values);
  const read = (name: string) => readText(name) || null;
  const need = (name: string) => {
    const value = read(name);
    if (!value) throw new Error('Required fields are missing');
    return value;
  };
  const [phone, dialCode] = [need('phone'), need('dialCode')];
  return {
    ...ids,
    birthday: read('birthday'),
    delivery: { ...createLocationInput(read), city: need('city'), street: need('street') },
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
