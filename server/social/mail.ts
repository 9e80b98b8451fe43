import { sumBy } from 'es-toolkit';
import type { ItemEntry, MailRecord } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, isUnit, roomForUnits } from '../rules/inventory';
import { hasGoods, mailsOf } from './letters';

/** The player's mail. What is asked of a mail that has gone meanwhile changes nothing. */
export const mail = feature({
  'game.mailHandler.getMail': (player) => ({ list: mailsOf(player) }),

  'game.mailHandler.setStatus': (player, { ids }) => {
    change(player, ids, (one) => ({ ...one, read: true }));
    return {};
  },

  /** What finds no room in the hangar waits, the rest doesn't wait for it. */
  'game.mailHandler.getReward': (player, { ids }) => {
    const waiting = mailsOf(player).filter(({ _id, receive }) => ids.includes(_id) && !receive);
    let room = roomForUnits(player);
    const fitting = waiting.filter(({ reward }) => {
      const units = unitsIn(reward);
      if (units > room) return false;
      room -= units;
      return true;
    });
    if (waiting.some(hasGoods) && !fitting.some(hasGoods)) throw refuse(Code.unitBagFull);
    const claimed = fitting.map(({ _id }) => _id);
    change(player, claimed, (one) => ({ ...one, read: true, receive: true }));
    const goods = fitting.flatMap(({ reward }) => reward);
    return { rewards: give(player, goods), ids: claimed };
  },

  /** Goods that wait to be claimed are never thrown away. */
  'game.mailHandler.delete': (player, { ids }) => {
    change(player, ids, (one) => (hasGoods(one) ? one : undefined));
    return {};
  },
});

const unitsIn = (reward: ItemEntry[]) => sumBy(reward.filter(isUnit), ({ num }) => num);

function change(player: Player, ids: string[], work: (mail: MailRecord) => MailRecord | undefined): void {
  player.own.mails = mailsOf(player).flatMap((one) => (ids.includes(one._id) ? (work(one) ?? []) : one));
}
