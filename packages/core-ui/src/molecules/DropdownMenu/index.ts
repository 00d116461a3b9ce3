export { DropdownMenu } from './DropdownMenu';
export type { MenuItem } from './Menu';
