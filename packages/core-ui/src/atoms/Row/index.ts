export * from './Row';
