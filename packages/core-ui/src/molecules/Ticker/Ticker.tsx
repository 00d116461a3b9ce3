import type { FontSize, Spacing } from 'core-theme';
import { formatNumberToTwoDigits } from 'core-utils';

import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { ACTIVE, INACTIVE } from './countdownColors';
import { TickerList } from './TickerList';

interface Props {
  /** Milliseconds. */
  timeLeft: number;
  hideHours?: boolean;
  fontSize?: FontSize;
  lineHeight?: Spacing;
}

type Look = Required<Pick<Props, 'fontSize' | 'lineHeight'>>;

const TickerNumberDivider = (look: Look) => (
  <Text {...look} fontWeight="heavy" m={0} allowFontScaling={false} style={{ color: ACTIVE }}>
    :
  </Text>
);

const Digits = ({ digits, color, ...look }: Look & { digits: string; color: string }) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: a digit is known by its place
  [...digits].map((digit, place) => <TickerList key={place} digit={Number(digit)} color={color} {...look} />);

/** A time that runs out, with digits that roll. Readers of the screen get it as one text. */
export function Ticker({ timeLeft, hideHours = false, fontSize = '3xl', lineHeight = 's50' }: Props) {
  const look = { fontSize, lineHeight };
  const minutes = formatNumberToTwoDigits(Math.floor(timeLeft / 60_000));
  const seconds = formatNumberToTwoDigits(Math.floor(timeLeft / 1000) % 60);
  return (
    <Row role="timer" accessible aria-label={`${minutes}:${seconds}`}>
      <Row gap="s2" aria-hidden importantForAccessibility="no-hide-descendants">
        {!hideHours && (
          <>
            <Digits digits="00" color={ACTIVE} {...look} />
            <TickerNumberDivider {...look} />
          </>
        )}
        <Digits digits={minutes} color={INACTIVE} {...look} />
        <TickerNumberDivider {...look} />
        <Digits digits={seconds} color={INACTIVE} {...look} />
      </Row>
    </Row>
  );
}
