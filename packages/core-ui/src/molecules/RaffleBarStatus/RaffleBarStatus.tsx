import { useTranslation } from 'core-hooks';
import type { TextKey } from 'locales';

import { Center } from '../../atoms/Center';
import { Text } from '../../atoms/Text';
import { Clock } from './Clock';

const LABELS: Record<string, TextKey | undefined> = {
  CLOSED: 'general.registrationClosed',
  COMING: 'general.registrationComing',
};

interface Props {
  /** When the registration closes. */
  date: string;
  status: string;
  id?: string | null;
}

/** The time left to register, or why that can't be done. */
export function RaffleBarStatus({ date, status, id }: Props) {
  const { t } = useTranslation();
  const label = LABELS[status];
  return (
    <Center h="s24" px="s8" bg="primary.base">
      {label ? (
        <Text fontSize="xs" fontWeight="bold" color="singletons.white" m={0}>
          {t(label)}
        </Text>
      ) : (
        // Another release shows its own time at once.
        <Clock key={id} date={date} />
      )}
    </Center>
  );
}
