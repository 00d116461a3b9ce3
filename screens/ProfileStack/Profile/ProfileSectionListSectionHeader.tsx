import { Config } from 'core-config';
import { Box, Text } from 'core-ui';

/** Without a title it is only the gap above a section. */
export const ProfileSectionListSectionHeader = ({ title }: { title?: string | null }) => (
  <Box bg="backgroundLight" pt="s24" pl="s12">
    {title ? (
      <Text
        fontSize="2xs"
        fontWeight="medium"
        m={0}
        pb="s8"
        textTransform={Config.IS_TROVANA ? 'uppercase' : 'none'}
        accessibilityRole="header"
      >
        {title}
      </Text>
    ) : null}
  </Box>
);
