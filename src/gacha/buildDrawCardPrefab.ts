import { sumBy, uniqBy } from 'es-toolkit';
import { ItemType } from '../data/bag/itemKinds';
import { assets } from '../engine/assets/assets';
import { AppMain } from '../foundation/AppMain';
import { openSoon } from '../foundation/loader/openSoon';
import type { HeroData, ItemEntry } from '../net/protocol';
import { autoDisassemble, isSpare, unitsAtWork } from './results/dismantle';
import type { RareReveal } from './reveal/RareReveal';

const path = 'mainScene/prefabs/buildPrefab/buildDrawCardPrefab';

let kept: ItemEntry[] = [];

/** The reveal of new units and pilots, as rewards call it: without loading a line of its screen before. */
export const buildDrawCardPrefab = {
  autoDisassemble,

  /** Whether a unit may be taken apart by itself. */
  isOnTeam: (unit: HeroData): boolean => isSpare(unit, unitsAtWork()),

  /** Keeps the entries worth a reveal: units of which the player had none before, and every pilot. */
  setPopReward(entries: ItemEntry[]): number {
    const { Bag, Config } = AppMain.Invoke;
    const came = (unit: number) => sumBy(entries, ({ id, num }) => (id === unit ? (num ?? 1) : 0));
    kept = uniqBy(entries, ({ id }) => id).filter(({ id }) => {
      const type = Config.getRowAttr('item', 'id', id, 'itemType', true);
      return type === ItemType.pilot || (type === ItemType.unit && Bag.getItemCount(id) === came(id));
    });
    return kept.length;
  },

  isKept: (id: number | string): boolean => kept.some((entry) => entry.id === id),

  showPopReward(onClose?: () => void): void {
    const entries = kept;
    kept = [];
    // It opens by itself: a client without the screen stays silent.
    if (!entries.length || !assets.hasPrefab(path)) return;
    openSoon(path, 'TopFullScreen', (node) => {
      node.getComponent<RareReveal>('buildDrawCardPrefab')?.setData(entries, undefined, onClose);
    });
  },
};
