import { useTranslation } from 'core-hooks';

import { Button } from '../../atoms/Button';
import { Center } from '../../atoms/Center';
import { Text } from '../../atoms/Text';

interface Props {
  /** What is missing. */
  text: string;
  onPress: () => void;
  isLoading: boolean;
}

/** A line in the place of something small that did not come, with a second attempt. */
export function TryAgain({ text, ...button }: Props) {
  const { t } = useTranslation();
  return (
    <Center flexGrow={1} gap="s12" py="s12">
      <Text fontSize="xs" color="textBody" textAlign="center" m={0}>
        {text}
      </Text>
      <Button size="md" variant="solidGrey" fullWidth={false} {...button}>
        {t('general.tryAgain').trim()}
      </Button>
    </Center>
  );
}
