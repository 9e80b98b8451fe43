import { SignupCumulative, signup } from '../../content/tables/events';
import { isFebruary, monthOf, signRewardOf } from '../../src/activity/signIn/signInRules';
import type { ItemEntry } from '../../src/net/protocol';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { atNewDay } from '../rules/gameDay';
import { give } from '../rules/inventory';
import { sendLeftovers } from '../social/letters';

/** A month's card: the game days on which the player signed, and the rewards for their number that were claimed. */
export interface SignCard {
  days: number[];
  exchangeList: number[];
}

/** With the cards of the last months a clock that was wrong for a while costs nothing and gives nothing. */
const keptCards = 3;

/** Months begin at midnight, their days at the refresh hour. */
export const signIn = feature({
  'game.userHandler.getSignData': (player) => ({ signData: dataOf(player) }),

  'game.userHandler.sign': (player) => {
    const card = cardOf(player);
    const today = player.calendar.startOf('day', player.now);
    const reward = nextReward(player);
    if (card.days.includes(today) || !reward.length) throw refuse(Code.alreadyTaken);
    card.days.push(today);
    return { signCount: card.days.length, rewards: give(player, reward) };
  },

  'game.userHandler.signCumulative': (player, { id }) => {
    const card = cardOf(player);
    const row = SignupCumulative.find((one) => one.id === id);
    if (!row || (row.type === 2) !== isFebruary(dateOf(player))) throw refuse(Code.noSuchThing);
    if (card.exchangeList.includes(id)) throw refuse(Code.alreadyTaken);
    if (card.days.length < row.day) throw refuse(Code.notActive);
    card.exchangeList.push(id);
    return { exchangeList: card.exchangeList, rewards: give(player, row.drop) };
  },
});

/** What a month's number of days had earned and nobody claimed comes by mail. */
atNewDay((player, lastVisit) => {
  const date = player.calendar.dateOf(lastVisit);
  const card = player.own.signCards[monthOf(date)];
  if (!card || monthOf(date) === monthOf(dateOf(player))) return;
  const left = SignupCumulative.filter(
    ({ id, type, day }) =>
      (type === 2) === isFebruary(date) && day <= card.days.length && !card.exchangeList.includes(id),
  );
  card.exchangeList.push(...left.map(({ id }) => id));
  const reward = left.flatMap(({ drop }) => drop);
  sendLeftovers(player, reward);
});

const dateOf = ({ calendar, now }: Player) => calendar.dateOf(now);

/** Who signs in a month's first hours, before the refresh, comes to the card's end a day early. */
function nextReward(player: Player): ItemEntry[] {
  const row = signup.find(({ id }) => id === cardOf(player).days.length + 1);
  return row ? signRewardOf(row, dateOf(player)) : [];
}

function dataOf(player: Player) {
  const { days, exchangeList } = cardOf(player);
  const isSigned = days.includes(player.calendar.startOf('day', player.now)) || !nextReward(player).length;
  return { signCount: days.length, status: Number(isSigned), exchangeList };
}

function cardOf(player: Player): SignCard {
  const { own } = player;
  const month = monthOf(dateOf(player));
  own.signCards[month] ??= { days: [], exchangeList: [] };
  const old = Object.keys(own.signCards).sort().slice(0, -keptCards);
  for (const one of old) if (one !== month) delete own.signCards[one];
  return own.signCards[month];
}
