export * from './Unfolding';
export { useFold } from './useFold';
