export * from './Apple';
