import { Box } from '../../atoms/Box';
import { AccessoryRight, type AccessoryRightProps } from '../../atoms/SearchInput/AccessoryRight';

/** For fields that are no `SearchInput` and want its cross. */
export const ClearInput = (props: AccessoryRightProps) => (
  <Box>
    <AccessoryRight {...props} />
  </Box>
);
