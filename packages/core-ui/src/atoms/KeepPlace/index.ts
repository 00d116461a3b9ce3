export { KeepPlace } from './KeepPlace';
