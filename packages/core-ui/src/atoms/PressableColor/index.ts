export * from './PressableColor';
