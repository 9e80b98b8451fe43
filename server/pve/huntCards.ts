import type { HuntRow } from '../../content/tables/sorties';
import type { ItemEntry, Result } from '../../src/net/protocol';
import { cardsOfFlip, dropsAt, flips } from '../../src/pve/annihilation/hunts';
import { Code, deed, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give } from '../rules/inventory';

/** What a hunt that was won has dropped lies under cards, of which the player turns some. */
export interface HuntCards {
  cards: ItemEntry[];
  turned: number[];
  flips: number;
  weekday: number;
  /** When they were laid. */
  at: number;
}

type Card = ItemEntry & { place: number };

/** So many goods lie there twice. */
const twice = 3;
const untilWeTurn = 90_000;

/** Flips that the player never makes are made here. */
const turnRest = deed('turnCards', (player, { at }: Pick<HuntCards, 'at'>) => {
  if (player.own.hunt.flips && player.own.hunt.at === at) turnAll(player);
});

export function layCards(player: Player, { reward }: HuntRow, grade: string, weekday: number) {
  if (player.own.hunt.flips) turnAll(player);
  const goods = dropsAt(grade, [...reward.slice(0, twice), ...reward]);
  player.own.hunt = { cards: player.random.some(goods, goods.length), turned: [], flips, weekday, at: player.now };
  player.send(player.user.userId, turnRest, { at: player.now }, player.now + untilWeTurn);
  return { cards: goods.length, flips };
}

/**
 * Turns the card at this place, or, without one, makes all flips that are left. Whoever has read the result for so long that
 * they were made here is told what lay there.
 */
export function turnCards(player: Player, place?: number): Result<'game.annihilationHandler.turnCard'> {
  const { hunt } = player.own;
  if (!hunt.cards.length) throw refuse(Code.notActive);
  if (!hunt.flips) return { turned: cardsAt(hunt, hunt.turned), flips: 0, others: cardsAt(hunt, untouched(hunt)) };
  if (place !== undefined && (!hunt.cards[place] || hunt.turned.includes(place))) throw refuse(Code.alreadyTaken);
  const turned = place === undefined ? turnAll(player) : flip(player, place);
  const left = player.own.hunt;
  return { turned, flips: left.flips, ...(!left.flips && { others: cardsAt(left, untouched(left)) }) };
}

const untouched = ({ cards, turned }: HuntCards) =>
  cards.flatMap((_, place) => (turned.includes(place) ? [] : [place]));

const cardsAt = ({ cards }: HuntCards, places: number[]): Card[] => places.map((place) => ({ place, ...cards[place] }));

function flip(player: Player, place: number): Card[] {
  const hunt = player.own.hunt;
  const others = untouched(hunt).filter((one) => one !== place);
  const places = [place, ...player.random.some(others, cardsOfFlip(hunt.weekday, flips - hunt.flips) - 1)];
  player.own.hunt = { ...hunt, turned: [...hunt.turned, ...places], flips: hunt.flips - 1 };
  give(
    player,
    places.map((one) => hunt.cards[one]),
  );
  return cardsAt(hunt, places);
}

function turnAll(player: Player): Card[] {
  const turned: Card[] = [];
  while (player.own.hunt.flips) turned.push(...flip(player, player.random.some(untouched(player.own.hunt), 1)[0]));
  return turned;
}
