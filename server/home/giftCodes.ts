/*
 * Exchanges a typed gift code for its contents and notes it with the player, so that it pays once.
 */
import { BUILD_TICKET, DIAMOND, GOLD, MYSTERY_CRATE, STARTER_CRATE } from '../../content/itemIds';
import { items } from '../../content/rows';
import type { ItemEntry } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import { give } from '../rules/inventory';

/** Each works once a player, in upper or lower case, and in the wide letters of some keyboards. */
const codes = new Map<string, ItemEntry[]>([
  ['HANGAR', items([DIAMOND, 300], [GOLD, 50_000])],
  ['FIRSTLIGHT', items([BUILD_TICKET, 5], [STARTER_CRATE, 1])],
  ['SPARESCREWS', items([MYSTERY_CRATE, 2])],
]);

export const giftCodes = feature({
  'game.userHandler.useGiftCode': (player, message) => {
    // NFKC turns wide letters into plain ones; `hangar ` becomes `HANGAR`. Keys in `codes` must be
    // written in this final form, and the player's list keeps it too.
    const code = message.code.normalize('NFKC').trim().toUpperCase();
    const contents = codes.get(code);
    if (!contents) throw refuse(Code.giftCodeUnknown);
    if (player.own.giftCodes.includes(code)) throw refuse(Code.alreadyTaken);
    player.own.giftCodes.push(code);
    return { rewards: give(player, contents) };
  },
});
