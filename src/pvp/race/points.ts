import { clamp } from 'es-toolkit';

/** What everybody begins the points race with. */
export const firstPoints = 1000;

const [usual, least, most] = [20, 8, 40];

/** What a victory brings: more against somebody who stands higher. */
export const gainOf = (winner: number, loser: number): number =>
  clamp(Math.round(usual + (loser - winner) / usual), least, most);

/** What a defeat costs, by what it brings the other side. */
export const lossOf = (gain: number): number => Math.floor(gain / 2);

const carried = 1 / 4;

/** A new season keeps a part of what was reached above the start. */
export const carriedOver = (points: number): number =>
  firstPoints + Math.floor(Math.max(0, points - firstPoints) * carried);
