export { Flags } from './Flags';
