export { config } from './src/config';
export { type RouteName, Routes } from './src/routes';
