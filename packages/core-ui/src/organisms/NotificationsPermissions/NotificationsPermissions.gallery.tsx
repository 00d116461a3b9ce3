import { introductionPictures } from 'core-resources';

import { Box } from '../../atoms/Box';
import { NotificationsPermissions } from './NotificationsPermissions';

const press = () => undefined;

export default () => (
  <Box h={800} mx={-16}>
    <NotificationsPermissions
      isLoading={false}
      handleContinue={press}
      handleMaybeLater={press}
      title="Don’t miss out on new scratch cards and more!"
      subtitle="Turn on push notifications and be the first to hear about new scratch cards."
      image={introductionPictures.scratchNotification}
    />
  </Box>
);
