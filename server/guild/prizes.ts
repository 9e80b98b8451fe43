import { addedUp } from '../../src/data/bag/addedUp';
import type { ItemEntry } from '../../src/net/protocol';
import { deed } from '../players/deeds';
import type { Player } from '../players/Player';
import { type Letter, receiveLetter } from '../social/letters';

interface Prize extends Letter {
  name: string;
  /** When the week began in which it was won. */
  week: number;
  /** What comes along in any case. */
  also?: ItemEntry[];
}

/** Who changes guilds may win a prize twice in a week: then the better place counts, and brings what the other one didn't. */
export function payPrize(player: Player, { name, week, reward = [], also = [], ...letter }: Prize): void {
  const { own } = player;
  if (own.guildPrizes.week !== week) own.guildPrizes = { week, paid: {} };
  const { [name]: paid = [] } = own.guildPrizes.paid;
  const more = addedUp(reward)
    .map(({ id, num }) => ({ id, num: num - (paid.find((one) => one.id === id)?.num ?? 0) }))
    .filter(({ num }) => num > 0);
  own.guildPrizes.paid[name] = addedUp([...paid, ...more]);
  if (more.length || also.length) receiveLetter(player, { ...letter, reward: [...more, ...also] });
}

/** For somebody who may be away, or in another guild by now. */
export const prize = deed('guildPrize', payPrize);
