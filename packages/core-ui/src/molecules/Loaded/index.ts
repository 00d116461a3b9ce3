export { FailedPage } from './FailedPage';
export { Loaded, type LoadedQuery } from './Loaded';
export { TryAgain } from './TryAgain';
