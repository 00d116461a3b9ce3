export { FailedPage } from './FailedPage';
export { Loaded, type LoadedQuery } from './Loaded';
export { Missing } from './Missing';
export { TryAgain } from './TryAgain';
