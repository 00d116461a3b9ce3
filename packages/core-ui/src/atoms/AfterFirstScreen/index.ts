export { AfterFirstScreen } from './AfterFirstScreen';
