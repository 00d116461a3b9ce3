import { headingCase } from 'core-theme';
import { Box, Text } from 'core-ui';

/** Without a title it is only the gap above a section. */
export const ProfileSectionListSectionHeader = ({ title }: { title?: string | null }) => (
  <Box bg="backgroundLight" pt="s24" pl="s12">
    {title ? (
      <Text fontSize="2xs" fontWeight="medium" m={0} pb="s8" textTransform={headingCase} accessibilityRole="header">
        {title}
      </Text>
    ) : null}
  </Box>
);
