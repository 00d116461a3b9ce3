import { render, screen } from '@testing-library/react-native';
import { Logger } from 'core-utils';
import { Image } from 'react-native';
import { Svg } from 'react-native-svg';
import { Flags } from './Flags';
import { flagSvgs } from './flagSvgs';
import { getFlagByDollarCode, getFlagObjectByCode } from './lookup';

const drawingOf = (code: string) => getFlagObjectByCode(code)?.component;

it('has one record a code, and an image for those without a drawing', () => {
  expect(new Set(flagSvgs.map(({ code }) => code)).size).toBe(259);
  expect(flagSvgs.filter(({ component }) => !component)).toHaveLength(34);
  expect(new Set(flagSvgs.map(({ component }) => component)).size).toBe(221 + 1);
  expect(flagSvgs.every(({ img }) => img)).toBe(true);
});

it.each([
  ['CZ', 'CZ'],
  ['CS', 'CZ'],
  ['EN', 'EU'],
  ['EL', 'GR'],
  ['UK', 'UA'],
  ['GB-SCT', 'GB'],
  ['US-CA', 'US'],
  ['EUR', 'EU'],
  ['USD', 'US'],
  ['ANG', 'NL'],
])('%s has the flag of %s', (id, code) => {
  expect(getFlagByDollarCode(id)).toBe(drawingOf(code));
  expect(drawingOf(code)).toBeInstanceOf(Function);
});

it.each(['cz', 'LGBT', 'AQ', 'BQ', 'EH', ''])('"%s" has no flag', (id) => {
  expect(getFlagByDollarCode(id)).toBeNull();
});

it('draws a flag, or its image, at the asked size', () => {
  render(<Flags id="CZ" size={2} />);
  expect(screen.UNSAFE_getByType(Svg).props).toMatchObject({ width: 32, height: 24 });
  render(<Flags id="SK" />);
  expect(screen.UNSAFE_getByType(Image).props).toMatchObject({
    source: getFlagObjectByCode('SK')?.img,
    style: { width: 16, height: 12 },
  });
});

it('reports an unknown code each time it is drawn, and keeps its place', () => {
  const report = jest.spyOn(Logger.sentry, 'captureMessage');
  const { rerender } = render(<Flags id="cz" />);
  rerender(<Flags id="cz" />);
  rerender(<Flags id="cz" />);
  expect(report.mock.calls).toEqual(Array(3).fill(['Flag not found for cz']));
  expect(screen.UNSAFE_getByType(Image).props.source).toBeUndefined();
});
