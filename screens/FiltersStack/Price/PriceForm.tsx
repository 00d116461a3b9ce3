import { useTranslation } from 'core-hooks';
import { Box, Row, Text, TextInput } from 'core-ui';
import { currencyMapper } from 'core-utils';
import { useState } from 'react';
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
  const sign = currency ? (currencyMapper[currency] ?? currency) : '';

  const submit = (band: Texts) => {
    setTexts(band);
    if (band.min !== chosen.min || band.max !== chosen.max) onSubmit(band);
  };

  const amountOf = (bound: Bound) => readAmount(texts[bound]) ?? Number(chosen[bound]);
  /** The other bound may still be half typed. */
  const change = (bound: Bound, amount: number) =>
    submit({ min: String(amountOf('min')), max: String(amountOf('max')), [bound]: String(amount) });

  /** Neither beyond the listing's prices, nor beyond the other bound, nor anything but a number. */
  const settle = (bound: Bound) => {
    const [low, high] = bound === 'min' ? [range[0], amountOf('max')] : [amountOf('min'), range[1]];
    const amount = Math.min(high, Math.max(low, amountOf(bound)));
    places[bound].set(toPlace(amount, range));
    change(bound, amount);
  };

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
        onChangeText={(text) => setTexts({ ...texts, [bound]: text })}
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
