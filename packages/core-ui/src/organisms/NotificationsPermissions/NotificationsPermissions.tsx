import { createDynamicComponent } from '../../atoms/createDynamicComponent';
import { NotificationsPermissionsLumisse } from './NotificationsPermissions.lumisse';
import { NotificationsPermissionsTrovana } from './NotificationsPermissions.trovana';
import type { NotificationsPermissionsProps } from './types';

/** A whole page that asks to allow push messages. */
export const NotificationsPermissions = createDynamicComponent<NotificationsPermissionsProps>({
  trovana: NotificationsPermissionsTrovana,
  lumisse: NotificationsPermissionsLumisse,
});
