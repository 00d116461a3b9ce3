export { LinkHeart } from './LinkHeart';
