export { CustomersOnly } from './CustomersOnly';
