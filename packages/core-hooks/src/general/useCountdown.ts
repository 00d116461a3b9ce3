import { dayjs } from 'core-utils';
import { useCallback, useEffect, useState } from 'react';

type Moment = Date | number | string;

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const getTimeLeft = (date: Moment) => Math.max(0, dayjs(date).valueOf() - Date.now());

/** The days, hours, minutes and seconds until a moment, and zeros after it. */
export function useCountdown(date: Moment) {
  const target = dayjs(date).valueOf();
  const [left, setLeft] = useState(() => getTimeLeft(target));

  useEffect(() => {
    const timer = setInterval(() => setLeft(getTimeLeft(target)), SECOND);
    return () => clearInterval(timer);
  }, [target]);

  const clock = [left / DAY, (left % DAY) / HOUR, (left % HOUR) / MINUTE, (left % MINUTE) / SECOND].map(Math.floor);
  /** Shows a new moment's time at once instead of with the next tick. */
  const resetCountdown = useCallback((next: Moment) => setLeft(getTimeLeft(next)), []);
  return { clock: clock as [days: number, hours: number, minutes: number, seconds: number], resetCountdown };
}
