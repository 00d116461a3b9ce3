export * from './Android';
