import * as arena from './tables/arena';
import * as building from './tables/building';
import * as campaign from './tables/campaign';
import * as chips from './tables/chips';
import * as dimensionWar from './tables/dimensionWar';
import * as dispatch from './tables/dispatch';
import * as drops from './tables/drops';
import * as enemyGroups from './tables/enemyGroups';
import * as equipment from './tables/equipment';
import * as events from './tables/events';
import * as fleet from './tables/fleet';
import * as growth from './tables/growth';
import * as guide from './tables/guide';
import * as guild from './tables/guild';
import * as home from './tables/home';
import * as item from './tables/item';
import * as jumps from './tables/jumps';
import * as monsters from './tables/monsters';
import * as pilots from './tables/pilots';
import { publicSettings } from './tables/public';
import * as recharge from './tables/recharge';
import * as reform from './tables/reform';
import * as research from './tables/research';
import * as rifts from './tables/rifts';
import * as robots from './tables/robots';
import * as shops from './tables/shops';
import * as skillShows from './tables/skillShows';
import * as skills from './tables/skills';
import * as social from './tables/social';
import * as sorties from './tables/sorties';
import * as sync from './tables/sync';
import * as tasks from './tables/tasks';
import * as trade from './tables/trade';
import * as unitShows from './tables/unitShows';
import * as units from './tables/units';
import * as workshop from './tables/workshop';

export { languages } from './languages';

/** Every config table by its name: each value that a file of tables/ exports is one. */
export const tables = {
  ...item,
  ...drops,
  ...equipment,
  ...chips,
  ...units,
  ...growth,
  ...reform,
  ...skills,
  ...skillShows,
  ...unitShows,
  ...monsters,
  ...enemyGroups,
  ...pilots,
  ...fleet,
  ...sync,
  ...robots,
  ...campaign,
  ...workshop,
  ...dispatch,
  ...research,
  ...trade,
  ...sorties,
  ...rifts,
  ...dimensionWar,
  ...arena,
  ...guild,
  ...social,
  ...tasks,
  ...events,
  ...building,
  ...shops,
  ...recharge,
  ...jumps,
  ...home,
  ...guide,
  public: publicSettings,
};
