export { Film } from './Film';
export { useFilm } from './useFilm';
