/*
 * Draws the roads between the stops of the map. drawRoads reads the run, sorts each road into
 * taken, next or other, and passes it to solid or dashed. The faint roads go to one Graphics and
 * the taken and next ones to the other, so the caller can treat them apart. Both are cleared
 * first, so each call redraws everything.
 */
import { range } from 'es-toolkit';
import type { Graphics } from '../../engine/draw/Graphics';
import { DimensionWarHelper } from './DimensionWarHelper';
import { gateView, type Spot, shore } from './mapView';
import { beforeGate, floorSizes, nameOf, passedStops, standsAt, waysFrom } from './runRules';

type SpotOf = (floor: number, index: number) => Spot;
type Line = [from: Spot, to: Spot];

const cyan = '#4fd1e8';
const bright = '#c8f8ff';
const nextStep = { dash: 14, gap: 9, width: 5, color: bright, alpha: 1 };
const gateFoot: Spot = { x: gateView.x - 106, y: shore + 50, size: 1 };

/** The way taken is a solid line, the next steps are bright dashes, and all others can be made out. */
export function drawRoads(roads: Graphics, ways: Graphics, spotOf: SpotOf): void {
  const run = DimensionWarHelper.getDimensionWarData();
  const here = standsAt(run);
  // The current stop is added to the passed ones, or the road that led to it would not count as
  // taken.
  const passed = new Set([...passedStops(run), nameOf(here.floor, here.index)]);
  roads.clear();
  ways.clear();
  // Ends one floor before beforeGate, because each road leads to floor + 1. Floors count from 1,
  // but floorSizes from 0.
  for (const floor of range(1, beforeGate)) {
    for (const index of range(floorSizes[floor - 1])) {
      for (const next of waysFrom(floor, index)) {
        const line: Line = [spotOf(floor, index), spotOf(floor + 1, next)];
        const isFromHere = floor === here.floor && index === here.index;
        const isTaken = passed.has(nameOf(floor, index)) && passed.has(nameOf(floor + 1, next));
        // Roads that start at a spot larger than 1.5 are left out, even taken ones.
        if (line[0].size > 1.5) continue;
        if (isTaken) solid(ways, line);
        else if (isFromHere) dashed(ways, line, nextStep);
        else dashed(roads, line, { dash: 9, gap: 8, width: 2.4 * line[1].size, color: '#c8f088', alpha: 0.42 });
      }
    }
  }
  // The gate is no stop of a floor, so the loop can't reach it; this adds the last step.
  if (here.floor === beforeGate) dashed(ways, [spotOf(here.floor, here.index), gateFoot], nextStep);
}

/**
 * The wide faint stroke goes first, so that the narrow bright one lies on top of its glow.
 */
function solid(lines: Graphics, [from, to]: Line): void {
  for (const [color, alpha, width] of [
    [cyan, 0.25, 16],
    [bright, 1, 5],
  ] as const) {
    lines
      .moveTo(...pointOf(from))
      .lineTo(...pointOf(to))
      .stroke(color, alpha, width);
  }
}

interface Dashes {
  dash: number;
  gap: number;
  width: number;
  color: string;
  alpha: number;
}

function dashed(lines: Graphics, [from, to]: Line, { dash, gap, width, color, alpha }: Dashes): void {
  const [[x, y], [toX, toY]] = [pointOf(from), pointOf(to)];
  const long = Math.hypot(toX - x, toY - y);
  // Gives the point that lies way along the line. Where both ends are the same, long is 0 and the
  // loop below never runs, so nothing is divided by 0.
  const at = (way: number): [number, number] => [x + ((toX - x) * way) / long, y + ((toY - y) * way) / long];
  // Dashes start every dash + gap and the last is cut at the end: with 14 and 9 on a line of 50
  // they run 0 to 14, 23 to 37 and 46 to 50.
  for (let way = 0; way < long; way += dash + gap) lines.moveTo(...at(way)).lineTo(...at(Math.min(long, way + dash)));
  lines.stroke(color, alpha, width);
}

/** From the middle of the screen, y up. */
const pointOf = ({ x, y }: Spot): [number, number] => [x - 640, 360 - y];
