/*
 * Handles the one request that changes a player's name, gender, pictures, frame and title. Each
 * field is optional, and one left out stays as it is. They are taken in a fixed order, the name
 * first, and a check that fails throws before its own field is set.
 */
import { DIAMOND, RATION } from '../../content/itemIds';
import { items } from '../../content/rows';
import { avatarConfig, headframeConfig } from '../../content/tables/social';
import { isAllowedName, typedName } from '../../src/data/names';
import { settingsOf } from '../../src/foundation/config/Tables';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { receiveLetter } from './letters';
import { wordFilter } from './wordFilter';

const renamePrice = settingsOf(configTables, 'setupConfig').rename_cost;

/** Row of the table `mail`. */
const welcome = 1;
const welcomeGift = items([DIAMOND, 50], [RATION, 5]);

/** Name and looks. The first name creates the role; a later one has its price. */
export const role = feature({
  'game.userHandler.modifyUserData': (player, { nickname: typed, gender, flag, bust, headFrame, title }) => {
    const { user } = player;
    const nickname = typed && typedName(typed);
    // A name that comes out equal to the present one is skipped, so sending it along with new
    // looks costs nothing.
    if (nickname !== undefined && nickname !== user.nickname) rename(player, nickname);
    if (gender === '1' || gender === '2') user.gender = gender;
    // Both pictures are checked before either is stored.
    for (const picture of [flag, bust]) if (picture !== undefined) askPicture(player, picture);
    if (flag !== undefined) user.flag = flag;
    if (bust !== undefined) user.bust = bust;
    if (headFrame !== undefined) wearFrame(player, headFrame);
    if (title !== undefined) wearTitle(player, title);
    return {};
  },
});

function rename(player: Player, nickname: string): void {
  const { user } = player;
  // Tested before the price is taken, so a refused name costs nothing.
  if (!isAllowedName(nickname) || wordFilter.containsBadWords(nickname)) throw refuse(Code.nameNotAllowed);
  // The mark set below decides between gift and price: it is missing just for the first name, so
  // the welcome letter comes once. When the price can't be paid, `take` throws and the old name
  // stays.
  if (user.bCreateRole) take(player, renamePrice);
  else receiveLetter(player, { format: welcome, params: [nickname], reward: welcomeGift });
  user.nickname = nickname;
  user.bCreateRole = 1;
}

/** Heads and busts are rows of one table; a unit's opens with its first copy. */
function askPicture({ bag }: Player, picture: string): void {
  const row = avatarConfig.find(({ id }) => String(id) === picture);
  if (!row) throw refuse(Code.noSuchThing);
  // A row without `unlockid` is open to everybody.
  if (row.unlockid && !bag.heroCountMap[row.unlockid]) throw refuse(Code.notOwned);
}

function wearFrame({ user }: Player, id: number): void {
  const row = headframeConfig.find((frame) => frame.id === id);
  // A frame whose `default` isn't 0 needs no entry in the player's map. For the others any entry
  // will do, whatever its value. An unknown id gets the same refusal as one not owned.
  if (!row || (row.default === 0 && user.headframeMap?.[id] === undefined)) throw refuse(Code.notOwned);
  user.headFrame = id;
}

function wearTitle({ user, now }: Player, title: number): void {
  const end = user.titleMap?.[title];
  // Title 0 needs no entry. An end of 0 never runs out; any other is a time, and at that moment
  // the title is gone: with an end of 1000 it can be put on at 999, but not at 1000.
  if (title !== 0 && (end === undefined || (end !== 0 && end <= now))) throw refuse(Code.notOwned);
  user.title = title;
}
