import { headingCase } from 'core-theme';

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
      textTransform={headingCase}
      accessibilityRole="header"
    >
      {title}
    </Text>
  ) : null;
