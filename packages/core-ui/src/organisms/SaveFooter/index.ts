export { keepCustomer } from './keepCustomer';
export { SaveFooter } from './SaveFooter';
