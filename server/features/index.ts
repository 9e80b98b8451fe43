/*
 * Builds the route table of the server from the feature modules. Each module brings an object of
 * handlers keyed by route; `features` merges these objects into one and refuses to build when two
 * share a key, so a clash shows when the table is made and not when a player calls the route. To
 * add a feature, import it and put it in `all`; the place in the list doesn't matter. `developer`
 * is imported but kept out of `all`, so that its commands exist only where the caller asks for
 * them.
 */
import { launchWeeks } from '../activities/launchWeeks';
import { levelFund } from '../activities/levelFund';
import { recruitment } from '../activities/recruitment';
import { royalSupply } from '../activities/royalSupply';
import { savings } from '../activities/savings';
import { signIn } from '../activities/signIn';
import type { Feature } from '../feature';
import { eliteTournament } from '../pvp/elite/eliteTournament';
import { pointsRace } from '../pvp/pointsRace';
import { qualifying } from '../pvp/qualifying';
import { activities } from './activities';
import { annihilation } from './annihilation';
import { assembly } from './assembly';
import { attributes } from './attributes';
import { bag } from './bag';
import { battles } from './battles';
import { campaign } from './campaign';
import { camps } from './camps';
import { chat } from './chat';
import { chips } from './chips';
import { developer } from './developer';
import { dimensionWar } from './dimensionWar';
import { dispatch } from './dispatch';
import { draws } from './draws';
import { equipment } from './equipment';
import { eventGames } from './eventGames';
import { everydayBattle } from './everydayBattle';
import { fleet } from './fleet';
import { fortressAssault } from './fortressAssault';
import { friends } from './friends';
import { gauge } from './gauge';
import { giftCodes } from './giftCodes';
import { guild } from './guild';
import { guildAdventure } from './guildAdventure';
import { guildBoss } from './guildBoss';
import { guildCouncil } from './guildCouncil';
import { guildWar } from './guildWar';
import { handbook } from './handbook';
import { mail } from './mail';
import { mobileFortress } from './mobileFortress';
import { notes } from './notes';
import { passes } from './passes';
import { pay } from './pay';
import { pilots } from './pilots';
import { profiles } from './profiles';
import { ranks } from './ranks';
import { reforms } from './reforms';
import { research } from './research';
import { rifts } from './rifts';
import { robots } from './robots';
import { role } from './role';
import { shops } from './shops';
import { sorties } from './sorties';
import { studies } from './studies';
import { survey } from './survey';
import { sync } from './sync';
import { tasks } from './tasks';
import { topUps } from './topUps';
import { trade } from './trade';
import { units } from './units';
import { vipPacks } from './vipPacks';
import { virtualDrill } from './virtualDrill';
import { workshop } from './workshop';

/** Every feature of the server. */
const all = [
  activities,
  annihilation,
  assembly,
  attributes,
  bag,
  battles,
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
  // Starts empty on each call and is filled below; the features' own objects are left unchanged.
  const answers: Feature = {};
  // With the flag off, the developer routes are absent from the table, rather than present and
  // refused.
  for (const one of withDeveloper ? [...all, developer] : all) {
    // Undefined when no route is shared, which is the normal case. For a feature with routes A and
    // B that follows one with B, it is B.
    const twice = Object.keys(one).find((route) => Object.hasOwn(answers, route));
    // Thrown before the merge, while the earlier handler is still in place; the message names the
    // first shared route only.
    if (twice) throw new Error(`two features answer ${twice}`);
    // After this the feature's routes count as taken for those that follow.
    Object.assign(answers, one);
  }
  return answers;
}
