import type { MailRecord } from '../../src/net/protocol';
import { feature } from '../feature';
import type { Player } from '../players/Player';
import { give } from '../rules/inventory';
import { mailsOf } from '../rules/letters';

/** The player's mail. What is asked of a mail that has gone meanwhile changes nothing. */
export const mail = feature({
  'game.mailHandler.getMail': (player) => ({ list: mailsOf(player) }),

  'game.mailHandler.setStatus': (player, { ids }) => {
    change(player, ids, (one) => ({ ...one, read: true }));
    return {};
  },

  'game.mailHandler.getReward': (player, { ids }) => {
    const waiting = mailsOf(player).filter(({ _id, receive }) => ids.includes(_id) && !receive);
    change(player, ids, (one) => ({ ...one, read: true, receive: true }));
    const rewards = waiting.flatMap(({ reward }) => reward);
    return { rewards: give(player, rewards) };
  },

  /** Goods that wait to be claimed are never thrown away. */
  'game.mailHandler.delete': (player, { ids }) => {
    change(player, ids, (one) => (one.reward.length && !one.receive ? one : undefined));
    return {};
  },
});

function change(player: Player, ids: string[], work: (mail: MailRecord) => MailRecord | undefined): void {
  player.own.mails = mailsOf(player).flatMap((one) => (ids.includes(one._id) ? (work(one) ?? []) : one));
}
