/*
 * Draws the ways between the map's stops on two Graphics that the caller owns: a still net of
 * roads, and dashes that move from where the player stands. Both drawings read the run from
 * DimensionWarHelper, clear their Graphics and ask spotOf for positions, so they can be repeated
 * whenever the run or the view changes. Solid and dashed lines both pass through pointOf, which
 * turns screen spots into drawing coordinates.
 */
import { range } from 'es-toolkit';
import type { Graphics } from '../../../engine/draw/Graphics';
import { DimensionWarHelper } from '../DimensionWarHelper';
import { beforeGate, floorSizes, nameOf, passedStops, standsAt, waysFrom } from '../runRules';
import { gateView, type Spot, shore } from './mapView';
import { sunOf } from './runLight';

type SpotOf = (floor: number, index: number) => Spot;
type Line = [from: Spot, to: Spot];

const cyan = '#4fd1e8';
const bright = '#c8f8ff';
/**
 * Distance per second. A dash and its gap take 23, so the pattern repeats every 1.15 seconds.
 */
const speed = 20;
const nextStep = { dash: 14, gap: 9, width: 5, color: bright, alpha: 1 };
/**
 * The last step ends here instead of at the gate's own spot.
 */
const gateFoot: Spot = { x: gateView.x - 106, y: shore + 50, size: 1 };

/** All ways, so that they can be made out, and the one taken as a solid line. */
export function drawRoads(roads: Graphics, spotOf: SpotOf): void {
  const run = DimensionWarHelper.getDimensionWarData();
  const here = standsAt(run);
  // passedStops leaves out the current stop while a supply choice is open. Adding it here keeps
  // the way that led to it solid; the Set absorbs the duplicate otherwise.
  const passed = new Set([...passedStops(run), nameOf(here.floor, here.index)]);
  roads.clear();
  // The end of range is exclusive, so this covers floors 1 to 8. The way from floor 9 to the gate
  // is left to drawNextSteps.
  for (const floor of range(1, beforeGate)) {
    // Floors count from 1 and the array from 0: floor 3 has floorSizes[2], that is 3 stops.
    for (const index of range(floorSizes[floor - 1])) {
      for (const next of waysFrom(floor, index)) {
        const line: Line = [spotOf(floor, index), spotOf(floor + 1, next)];
        const isTaken = passed.has(nameOf(floor, index)) && passed.has(nameOf(floor + 1, next));
        // Ways out of the current stop belong to drawNextSteps and would otherwise show twice.
        // Ways that begin at a spot larger than 1.5 are left out too.
        if (line[0].size > 1.5 || (floor === here.floor && index === here.index)) continue;
        if (isTaken) solid(roads, line);
        else dashed(roads, line, { dash: 9, gap: 8, width: 2.4 * line[1].size, color: sunOf().glow, alpha: 0.42 });
      }
    }
  }
}

/** Bright dashes that run towards whatever can be reached. */
export function drawNextSteps(ways: Graphics, spotOf: SpotOf, seconds: number): void {
  const { floor, index } = standsAt(DimensionWarHelper.getDimensionWarData());
  const goals = floor === beforeGate ? [gateFoot] : waysFrom(floor, index).map((next) => spotOf(floor + 1, next));
  ways.clear();
  for (const goal of goals) dashed(ways, [spotOf(floor, index), goal], { ...nextStep, start: seconds * speed });
}

function solid(lines: Graphics, [from, to]: Line): void {
  // The wide, faint line goes first, so that the narrow bright one lies on top of its glow.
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
  /** How far the dashes have run. */
  start?: number;
}

function dashed(lines: Graphics, [from, to]: Line, { dash, gap, width, color, alpha, start = 0 }: Dashes): void {
  const [[x, y], [toX, toY]] = [pointOf(from), pointOf(to)];
  const long = Math.hypot(toX - x, toY - y);
  const at = (way: number): [number, number] => [x + ((toX - x) * way) / long, y + ((toY - y) * way) / long];
  // Starts up to one whole period before the line, so that a dash can slide in at its beginning.
  // With start 20 and a period of 23, the first dash runs from -3 to 11 and is drawn from 0 to 11.
  // When both ends coincide no dash passes the check below, so nothing is divided by zero.
  for (let way = (start % (dash + gap)) - dash - gap; way < long; way += dash + gap) {
    const end = Math.min(long, way + dash);
    if (end > 0) lines.moveTo(...at(Math.max(0, way))).lineTo(...at(end));
  }
  lines.stroke(color, alpha, width);
}

/** From the middle of the screen, y up. */
const pointOf = ({ x, y }: Spot): [number, number] => [x - 640, 360 - y];
