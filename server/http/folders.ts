/*
 * Lists picture paths under a folder's name, put together from number ranges and the unit
 * attributes without a look at the disk.
 */
import { range } from 'es-toolkit';
import { unitAttributes } from '../../src/data/attributes/attrKeys';

/**
 * Both ends count: range() leaves out its end, hence the + 1, and 1 to 6 gives six names.
 */
const numbered = (name: string, first: number, last: number) => range(first, last + 1).map((number) => name + number);

/** Folders that the client asks for whole: the small pictures that stand on every screen. */
export const folders: Record<string, string[]> = {
  'bundleRes/public/preload': [
    ...numbered('common_frame/item_', 0, 6),
    ...numbered('common_frame/item_big_', 0, 6),
    ...numbered('common_frame/item_skip_', 0, 5),
    ...['race/', 'raceIcon/', 'raceMin/'].flatMap((folder) => numbered(folder, 1, 6)),
    ...['job/', 'job_min/'].flatMap((folder) => numbered(folder, 1, 5)),
    ...unitAttributes.map((attribute) => `property/${attribute.replaceAll('_per', '')}`),
  ].map((name) => `public/preload/${name}`),
};
