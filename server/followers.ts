import { tellTasks } from './activity/taskProgress';
import { followSync } from './fleet/syncRecord';
import type { Player } from './players/Player';
import type { PlayerRecord } from './players/PlayerRecord';
import { followWorkshop } from './port/workshopRecord';
import { followTitles } from './social/titles';
import { followBonds } from './units/bonds';
import { followPower } from './units/power';

/** What follows from every change of a player, before it is saved: these may change something more, in this order. */
export const followers: ((player: Player) => void)[] = [followSync, followBonds, followTitles, followWorkshop];

/** The same for those who go by all of the change: `record` is what it has led to. */
export const lastFollowers: ((player: Player, record: PlayerRecord) => void)[] = [followPower, tellTasks];
