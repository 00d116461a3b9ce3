export { HorizontalList } from './HorizontalList';
export { useInteraction } from './useInteraction';
