export * from './atoms';
export * from './molecules';
export * from './organisms';
export * from './organisms/products';
export { testID } from './testID';
