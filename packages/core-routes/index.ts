export { config } from './src/config';
export { type RouteName, Routes } from './src/routes';
export { AuthRedirectType, isStackName, STACK_NAMES, type StackName } from './src/stacks';
