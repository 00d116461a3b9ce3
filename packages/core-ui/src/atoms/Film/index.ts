export { Film } from './Film';
export { useFilm } from './useFilm';
export { useSilentPlayer } from './useSilentPlayer';
