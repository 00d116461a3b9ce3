export { LoadedGallery } from './LoadedGallery';
