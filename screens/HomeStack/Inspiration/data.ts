import { Config } from 'core-config';
import type { TextKey } from 'locales';

export interface InspirationItem {
  /** The public list that the photo leads to. */
  uuid: string;
  title: string;
  subtitle: TextKey;
  image: string;
  /** The person alone, in front of nothing. */
  cutout?: string;
  cutoutPosition: 'center' | 'left';
}

const addressOf = (photo: string) => new URL(`/images/trends/trend-${photo}`, Config.PUBLIC_URL).href;

const createItem = (
  uuid: string,
  handle: string,
  subtitle: TextKey,
  photo: number,
  cutoutPosition?: InspirationItem['cutoutPosition'],
): InspirationItem => ({
  uuid,
  title: `@${handle}`,
  subtitle,
  image: addressOf(`${photo}.jpg`),
  cutout: cutoutPosition && addressOf(`${photo}-cut.png`),
  cutoutPosition: cutoutPosition ?? 'center',
});

/** Chosen by hand, and shown in this order. */
export const DATA: InspirationItem[] = [
  createItem('inspiration-1', 'mirka.walks', 'screens.inspiration.look14', 16),
  createItem('inspiration-2', 'oskar_lund', 'screens.inspiration.look15', 15),
  createItem('inspiration-3', 'studio.lom', 'screens.inspiration.look16', 14),
  createItem('inspiration-4', 'ninaontherocks', 'screens.inspiration.look10', 12),
  createItem('inspiration-5', 'bruno.archive', 'screens.inspiration.look11', 13),
  createItem('inspiration-6', 'theaknits', 'screens.inspiration.look12', 11),
  createItem('inspiration-7', 'pavel.tracks', 'screens.inspiration.look13', 10),
  createItem('inspiration-8', 'lea_in_boots', 'screens.inspiration.look01', 9, 'center'),
  createItem('inspiration-9', 'samuel.slow', 'screens.inspiration.look02', 8, 'left'),
  createItem('inspiration-10', 'ida.outside', 'screens.inspiration.look03', 7, 'center'),
  createItem('inspiration-11', 'kit.and.caboodle', 'screens.inspiration.look04', 6, 'center'),
  createItem('inspiration-12', 'jonas_jumps', 'screens.inspiration.look05', 5, 'center'),
  createItem('inspiration-13', 'vera.verve', 'screens.inspiration.look06', 4, 'left'),
  createItem('inspiration-14', 'tomas.tempo', 'screens.inspiration.look07', 1, 'left'),
  createItem('inspiration-15', 'elin.elsewhere', 'screens.inspiration.look08', 2, 'left'),
  createItem('inspiration-16', 'romy.rolls', 'screens.inspiration.look09', 3, 'left'),
];
