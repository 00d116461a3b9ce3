export * from './PressableOpacity';
