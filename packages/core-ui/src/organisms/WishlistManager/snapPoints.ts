import { Device } from 'core-theme';

const HIGH = Device.heightPercentage(50);
/** Short phones need more of their height for a confirmation with its buttons. */
const LOW = Math.min(Math.max(Device.heightPercentage(36), 264), HIGH);

/** Low for a confirmation, high for lists and forms. */
export const SNAP_POINTS = [LOW, HIGH];
