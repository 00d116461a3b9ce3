export { QRCode } from './QRCode';
export { xmlMonogramLogo } from './xmlMonogramLogo';
