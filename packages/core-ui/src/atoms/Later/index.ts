export { Later, NextFrame } from './Later';
