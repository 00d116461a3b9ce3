export { Loaded, type LoadedQuery } from './Loaded';
