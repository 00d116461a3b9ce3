import { useLeaveWithKeyboard, useTranslation, useUnmount } from 'core-hooks';
import { Box, Row, Text, TextInput } from 'core-ui';
import { currencyMapper } from 'core-utils';
import { useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { PriceSlider } from './PriceSlider';
import { type PriceBand, readAmount, toPlace, toPrice } from './priceBand';

type Bound = 'min' | 'max';
type Texts = PriceBand['chosen'];

interface Props extends Pick<PriceBand, 'range' | 'chosen' | 'currency'> {
  /** The shopper has settled on a band: both bounds are plain numbers, in order. */
  onSubmit: (band: Texts) => void;
}

const STEP = 0.05;

/** Two amounts, to type or to drag. What is typed counts as soon as its field is left. */
export function PriceForm({ range, chosen, currency, onSubmit }: Props) {
  const { t } = useTranslation();
  const [texts, setTexts] = useState(chosen);
  const places = {
    min: useSharedValue(toPlace(Number(chosen.min), range)),
    max: useSharedValue(toPlace(Number(chosen.max), range)),
  };
  /** Which text doesn't count yet. */
  const typed = useRef<Bound>(undefined);
  const sign = currency ? (currencyMapper[currency] ?? currency) : '';

  const submit = (band: Texts) => {
    setTexts(band);
    if (band.min !== chosen.min || band.max !== chosen.max) onSubmit(band);
  };

  /** An emptied field sets no bound of its own. */
  const amountOf = (bound: Bound) => {
    if (!texts[bound].trim()) return range[bound === 'min' ? 0 : 1];
    return readAmount(texts[bound]) ?? Number(chosen[bound]);
  };
  /** The other bound may still be half typed. */
  const bandWith = (bound: Bound, amount: number): Record<Bound, number> => ({
    min: amountOf('min'),
    max: amountOf('max'),
    [bound]: amount,
  });
  const change = (bound: Bound, amount: number) => {
    const { min, max } = bandWith(bound, amount);
    submit({ min: String(Math.min(min, max)), max: String(max) });
  };

  /** Neither beyond the listing's prices, nor a maximum below the minimum, nor anything but a number. */
  const settle = (bound: Bound) => {
    typed.current = undefined;
    const amount = Math.min(range[1], Math.max(range[0], amountOf(bound)));
    const { min: typedMin, max } = bandWith(bound, amount);
    // Who types a maximum below the present minimum looks for whatever costs less.
    const min = bound === 'max' && typedMin > max ? range[0] : typedMin;
    places.min.set(toPlace(Math.min(min, max), range));
    places.max.set(toPlace(max, range));
    // Who types a minimum above the present maximum goes on to the maximum.
    if (min > max) setTexts({ ...texts, min: String(min) });
    else submit({ min: String(min), max: String(max) });
  };

  // A field that goes with its screen doesn't tell any more that it was left.
  useUnmount(() => {
    if (typed.current) settle(typed.current);
  });
  useLeaveWithKeyboard();

  const follow = (bound: Bound, place: number) =>
    setTexts((shown) => ({ ...shown, [bound]: String(toPrice(place, range)) }));

  const step = (bound: Bound, direction: 1 | -1) => {
    const [low, high] = bound === 'min' ? [0, places.max.get()] : [places.min.get(), 1];
    const place = Math.min(high, Math.max(low, places[bound].get() + direction * STEP));
    places[bound].set(place);
    change(bound, toPrice(place, range));
  };

  const field = (bound: Bound) => (
    <Box flex={1}>
      <TextInput
        label={t(`general.${bound}`)}
        value={texts[bound]}
        onChangeText={(text) => {
          typed.current = bound;
          setTexts({ ...texts, [bound]: text });
        }}
        onBlur={() => settle(bound)}
        keyboardType="decimal-pad"
        returnKeyType="done"
        selectTextOnFocus
        name={bound}
        accessoryRight={sign ? <Text m={0}>{sign}</Text> : undefined}
      />
    </Box>
  );

  return (
    <Box px="s16" py="s24" gap="s24">
      <Row gap="s16">
        {field('min')}
        {field('max')}
      </Row>
      <PriceSlider
        {...places}
        texts={{ min: `${texts.min} ${sign}`, max: `${texts.max} ${sign}` }}
        onMove={follow}
        onEnd={(bound) => change(bound, toPrice(places[bound].get(), range))}
        onStep={step}
      />
    </Box>
  );
}
