export * from './If';
