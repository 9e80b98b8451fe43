import type { Result } from '../../src/net/protocol';
import { feature } from '../feature';
import { huntEntry } from './annihilation';
import { everydayEntry } from './everydayBattle';
import { corridorEntry } from './fortressAssault';
import { bossEntry } from './mobileFortress';
import { riftEntry } from './rifts';

/** The hub of the sorties: each mode tells what is shown of it. */
export const sorties = feature({
  'game.pveHandler.getList': (player): Required<Result<'game.pveHandler.getList'>> => ({
    FORT: corridorEntry(player),
    ANNI: huntEntry(player),
    PLANE: riftEntry(player),
    FORTRESS: bossEntry(player),
    BATTLE: everydayEntry(player),
  }),
});
