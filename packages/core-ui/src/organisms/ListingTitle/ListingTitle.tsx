import { Config } from 'core-config';

import { Text } from '../../atoms/Text';

/** The heading of a long listing. */
export const ListingTitle = ({ title }: { title?: string | null }) =>
  title ? (
    <Text
      px="s16"
      pt="s36"
      pb="s24"
      fontSize="xl"
      fontWeight="heavy"
      textAlign="center"
      textTransform={Config.IS_LUMISSE ? 'none' : 'uppercase'}
      accessibilityRole="header"
    >
      {title}
    </Text>
  ) : null;
