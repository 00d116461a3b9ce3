export * from './Col';
