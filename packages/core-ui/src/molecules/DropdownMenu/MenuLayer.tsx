export { ModalWindow as MenuLayer } from '../../atoms/Modal/ModalWindow';
