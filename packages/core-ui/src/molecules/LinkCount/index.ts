export { LinkCount } from './LinkCount';
