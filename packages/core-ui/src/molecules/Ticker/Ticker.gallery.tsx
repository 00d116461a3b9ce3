import { useEffect, useState } from 'react';

import { Box } from '../../atoms/Box';
import { ProgressWheel, usePickupProgress } from '../ProgressWheel';
import { Ticker } from './Ticker';

const DURATION = 60_000;

export default function Countdown() {
  const [timeLeft, setTimeLeft] = useState(42_000);
  useEffect(() => {
    const timer = setInterval(() => setTimeLeft((left) => Math.max(0, left - 1000)), 1000);
    return () => clearInterval(timer);
  }, []);
  const progress = usePickupProgress({ timeLeft, duration: DURATION });
  return (
    <Box align="center" gap="s24">
      <Ticker timeLeft={timeLeft} />
      <ProgressWheel size={240} progress={progress} timeLeft={timeLeft} hideHours />
    </Box>
  );
}
