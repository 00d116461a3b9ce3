import { Glyph } from '../Glyph';

export const Monogram = () => (
  <Glyph
    width={60}
    height={50}
    viewBox="0 0 60 50"
    fill="#000"
    d="M2.7 10.1H46l4 4.6-1.1 9.5-2.6 2.3 2 2.3-1.3 11h-6.8l1.1-9-1.2-1.3h-8l-1.3 10.4H24L27 16H17l-3 23.9H7.3L10 16H2zm31 6-1 7.4h8.1l1.6-1.3.5-4.8-1.2-1.3z"
  />
);
