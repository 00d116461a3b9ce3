import { CardEditable } from 'core-ui';

export function ShippingAddress({ shippingAddress: address }: { shippingAddress: Record<string, unknown> }) {
  const join = (...names: string[]) => names.flatMap((name) => address[name] || []).join(' ');
  const lines = [
    join('email'),
    address.dialCode && address.phone ? join('dialCode', 'phone') : '',
    join('firstName', 'lastName'),
    join('street', 'streetNumber'),
    join('city', 'postcode'),
    ...['countryIsoCode', 'stateIsoCode', 'region', 'company'].map((name) => join(name)),
  ];
  // A city and its region can have the same name.
  return lines.map((line, place) => line && <CardEditable.Title key={String(place)}>{line}</CardEditable.Title>);
}
