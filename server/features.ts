/*
 * Joins the handlers of all features into the one table by which a route finds its answer.
 * `features` starts from an empty object and copies in each feature's routes in turn, stopping
 * with an error as soon as a route is met twice. A feature takes part only if it is both imported
 * and listed in `all`; left out there, its routes have no entry in the table. The order of the
 * list has no effect on which handler answers, since no route can be overwritten. The developer
 * commands stand outside the list and are added only on request.
 */
import { activities } from './activity/activities';
import { launchWeeks } from './activity/launchWeeks';
import { levelFund } from './activity/levelFund';
import { recruitment } from './activity/recruitment';
import { royalSupply } from './activity/royalSupply';
import { savings } from './activity/savings';
import { signIn } from './activity/signIn';
import { tasks } from './activity/tasks';
import { campaign } from './campaign/campaign';
import { camps } from './campaign/camps';
import { eventGames } from './campaign/eventGames';
import { gauge } from './campaign/gauge';
import { developer } from './developer';
import { chips } from './equipment/chips';
import { equipment } from './equipment/equipment';
import { robots } from './equipment/robots';
import type { Feature } from './feature';
import { assembly } from './fleet/assembly';
import { fleet } from './fleet/fleet';
import { pilots } from './fleet/pilots';
import { research } from './fleet/research';
import { studies } from './fleet/studies';
import { sync } from './fleet/sync';
import { lineups } from './formation/lineups';
import { runningBattles } from './formation/runningBattles';
import { draws } from './gacha/draws';
import { survey } from './gacha/survey';
import { guildAdventure } from './guild/guildAdventure';
import { guildBoss } from './guild/guildBoss';
import { guildCouncil } from './guild/guildCouncil';
import { guild } from './guild/guildMembers';
import { guildWar } from './guild/guildWar';
import { bag } from './home/bag';
import { giftCodes } from './home/giftCodes';
import { notes } from './home/notes';
import { dispatch } from './port/dispatch';
import { trade } from './port/trade';
import { workshop } from './port/workshop';
import { annihilation } from './pve/annihilation';
import { dimensionWar } from './pve/dimensionWar';
import { everydayBattle } from './pve/everydayBattle';
import { fortressAssault } from './pve/fortressAssault';
import { mobileFortress } from './pve/mobileFortress';
import { rifts } from './pve/rifts';
import { sorties } from './pve/sorties';
import { virtualDrill } from './pve/virtualDrill';
import { eliteTournament } from './pvp/elite/eliteTournament';
import { pointsRace } from './pvp/pointsRace';
import { qualifying } from './pvp/qualifying';
import { ranks } from './rank/ranks';
import { passes } from './shop/passes';
import { pay } from './shop/pay';
import { shops } from './shop/shops';
import { topUps } from './shop/topUps';
import { vipPacks } from './shop/vipPacks';
import { chat } from './social/chat';
import { friends } from './social/friends';
import { mail } from './social/mail';
import { profiles } from './social/profiles';
import { role } from './social/role';
import { attributes } from './units/attributes';
import { handbook } from './units/handbook';
import { reforms } from './units/reforms';
import { units } from './units/units';

/** Every feature of the server. */
const all = [
  activities,
  annihilation,
  assembly,
  attributes,
  bag,
  lineups,
  runningBattles,
  campaign,
  camps,
  chat,
  chips,
  dimensionWar,
  dispatch,
  eliteTournament,
  draws,
  equipment,
  eventGames,
  everydayBattle,
  fleet,
  fortressAssault,
  friends,
  gauge,
  giftCodes,
  guild,
  guildAdventure,
  guildBoss,
  guildCouncil,
  guildWar,
  handbook,
  launchWeeks,
  levelFund,
  mail,
  mobileFortress,
  notes,
  passes,
  pay,
  pilots,
  pointsRace,
  profiles,
  qualifying,
  ranks,
  recruitment,
  reforms,
  research,
  rifts,
  robots,
  role,
  royalSupply,
  savings,
  shops,
  signIn,
  sorties,
  studies,
  sync,
  tasks,
  topUps,
  trade,
  units,
  vipPacks,
  survey,
  virtualDrill,
  workshop,
];

/** The answer to each route; `withDeveloper` adds the commands of the developer panel. */
export function features(withDeveloper: boolean): Feature {
  // A new table for each call, so a server with the developer commands and one without can run in
  // the same process.
  const answers: Feature = {};
  // The spread makes a copy: pushing `developer` into `all` would give its commands to later calls
  // too.
  for (const one of withDeveloper ? [...all, developer] : all) {
    // Looks for the first route of this feature that an earlier one has already claimed.
    const twice = Object.keys(one).find((route) => Object.hasOwn(answers, route));
    // `Object.assign` would let the later handler replace the earlier one without a word, so this
    // must come before it. If two features both had 'game.mailHandler.getMail', building the table
    // would fail with that name.
    if (twice) throw new Error(`two features answer ${twice}`);
    Object.assign(answers, one);
  }
  return answers;
}
