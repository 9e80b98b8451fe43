import { partition } from 'es-toolkit';
import { letterOf } from '../../content/letters';
import { mail as templates } from '../../content/tables/social';
import { addedUp } from '../../src/data/bag/addedUp';
import { day } from '../../src/foundation/tools/Calendar';
import type { ItemEntry, MailRecord } from '../../src/net/protocol';
import { deed } from '../players/deeds';
import type { Player } from '../players/Player';
import { give, isUnit, roomForUnits } from '../rules/inventory';

/** A row of the table `mail` with what fills its placeholders, and what comes with it. */
export interface Letter {
  format: number;
  params?: MailRecord['params'];
  reward?: ItemEntry[];
}

/** Of the letters in which nothing waits to be claimed: more than anybody reads. */
const mostEmpty = 200;

const lifetimes = new Map(templates.map(({ id, lasts }) => [id, lasts * day]));

export function receiveLetter(player: Player, { format, params = [], reward: goods = [] }: Letter): void {
  const { own, now } = player;
  // What several reasons bring is one thing to the reader.
  const reward = addedUp(goods);
  own.letters++;
  const mail = { _id: String(own.letters), format, params, createTime: now, reward, receive: false, read: false };
  const all = [mail, ...mailsOf(player)];
  const old = new Set(all.filter((one) => !hasGoods(one)).slice(mostEmpty));
  own.mails = all.filter((one) => !old.has(one));
  player.tell('on_mail', { list: [mail] });
}

/** Whether something in it waits to be claimed. */
export const hasGoods = ({ reward, receive }: MailRecord): boolean => reward.length > 0 && !receive;

/** What the player had earned in something that is over, and not claimed. */
export function sendLeftovers(player: Player, reward: ItemEntry[]): void {
  if (reward.length) receiveLetter(player, { format: letterOf('left_behind'), reward });
}

/** The same for an arena whose season is over: boxes that so many fights have earned. */
export function sendBoxes(
  player: Player,
  boxes: { count: number; reward: ItemEntry[] }[],
  fights: number,
  isOpened: (count: number) => boolean,
): void {
  const due = boxes.filter(({ count }) => count <= fights && !isOpened(count));
  sendLeftovers(
    player,
    due.flatMap(({ reward }) => reward),
  );
}

/** For what can't wait until there is room in the hangar: units that find none come by mail. Answers what was given. */
export function giveOrSend(player: Player, goods: ItemEntry[]): ItemEntry[] {
  let room = roomForUnits(player);
  const [given, left] = partition(goods, (one) => {
    if (!isUnit(one)) return true;
    room -= one.num;
    return room >= 0;
  });
  if (left.length) receiveLetter(player, { format: letterOf('bag_full'), reward: left });
  return give(player, given);
}

/** For somebody who may be away: `player.send(userId, letter, {...})`. */
export const letter = deed('letter', receiveLetter);

/** The player's mails that still last, the newest first. */
export const mailsOf = ({ own, now }: Pick<Player, 'own' | 'now'>): MailRecord[] =>
  own.mails.filter((mail) => now < endOf(mail));

const endOf = ({ format = 0, createTime, saveDay }: MailRecord) => saveDay ?? createTime + (lifetimes.get(format) ?? 0);
