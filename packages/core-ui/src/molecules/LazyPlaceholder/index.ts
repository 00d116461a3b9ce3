export { LazyPlaceholder } from './LazyPlaceholder';
