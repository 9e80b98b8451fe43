import { sortBy, uniqBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { openSoon } from '../../foundation/loader/openSoon';
import type { ItemEntry } from '../../net/protocol';
import type { Draw } from '../pools/Pool';
import type { RareReveal } from '../reveal/RareReveal';
import type { buildCardPrefab } from './buildCardPrefab';

const folder = 'mainScene/prefabs/buildPrefab/';
const bestStar = 5;
const goodStar = 4;

const starOf = ({ id }: ItemEntry) => AppMain.Invoke.Card.GetStarById(id);

/** Whom the reveal shows: each five-star type, and those of four stars that the player had never owned; rising by their ids. */
export function rareOf({ pool, rewards, known }: Draw): ItemEntry[] {
  if (pool.shows !== 'reveal') return [];
  const isRare = (entry: ItemEntry) =>
    starOf(entry) >= bestStar || (starOf(entry) === goodStar && !known.has(entry.id));
  return sortBy(uniqBy(rewards, ({ id }) => id).filter(isRare), ['id']);
}

export const bestStarOf = (rewards: ItemEntry[]): number => Math.max(...rewards.map(starOf));

/** What a draw brought: first whoever is rare, then all of it as cards. `onOpen` comes once its first screen stands. */
export function showDraw(draw: Draw, onOpen?: () => void): void {
  const rare = rareOf(draw);
  if (!rare.length) return openCards(draw, true, onOpen);
  openSoon(`${folder}buildDrawCardPrefab`, 'TopFullScreen', (node) => {
    const showCards = (onShown: () => void) => openCards(draw, false, onShown);
    node
      .getComponent<RareReveal>('buildDrawCardPrefab')!
      .setData(rare, { bestStar: bestStarOf(draw.rewards), showCards });
    onOpen?.();
  });
}

/** Without a reveal before them the crate comes first. */
function openCards(draw: Draw, isInCrate: boolean, onOpen?: () => void): void {
  openSoon(`${folder}buildCardPrefab`, 'TopFullScreen', (node) => {
    node.getComponent<buildCardPrefab>('buildCardPrefab')!.init(draw, isInCrate);
    onOpen?.();
  });
}
