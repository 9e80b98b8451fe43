/*
 * Draws the pictures for the hub of the carrier: the flagship, the orbit behind it, three escorts
 * and two dark fades. The flagship is built of solids, which are turned, lit and drawn here, while
 * the escorts come as finished shapes. Each entry of carrierPieces is a function that returns a
 * whole SVG when it is called.
 */
import { ringedPlanet, skyDefs, stars } from '../backgrounds/sky';
import { downGradient, group, path, roundGradient, svg } from '../draw/svg';
import { drawSolids, halosOf } from '../solids/render';
import { move, turn } from '../solids/solid';
import { flagship } from './flagship';
import { shipShapes } from './ship';

const sunlight = { rim: '#9fe6ff', floor: '#2f7f9f' };

/** The captain's ship, its bow to the right. */
function ship(): string {
  // Swung about the upright axis first, then tilted, and lifted last so that the lift is not
  // turned with it. The 420 belongs to the view below, which covers only negative y: change one
  // and the ship leaves the frame unless the other follows.
  const solids = move(turn(turn(flagship(), [0, -34, 0]), [15, 0, 0]), [0, 420, 0]);
  return svg(
    { width: 930, height: 400, view: [-584, -800, 1247, 536] },
    `<defs>${halosOf(solids)}</defs>${drawSolids(solids, { place: sunlight })}`,
  );
}

/** Where the fleet lies: a ringed planet with the sun behind it. */
const orbit = () =>
  svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    `<defs>${skyDefs}<clipPath id="disc"><circle r="339"/></clipPath>` +
      downGradient('night', [0, '#060d18'], [0.5, '#10273d'], [1, '#3d7390']) +
      roundGradient('sun', [
        [0, '#fff4d8'],
        [0.08, '#ffdfa0', 0.8],
        [0.3, '#ffb868', 0.24],
        [1, '#ffb868', 0],
      ]) +
      roundGradient('wash', [
        [0, '#7fe3f5', 0.3],
        [1, '#7fe3f5', 0],
      ]) +
      '</defs>' +
      path('M-210 -120H1490V840H-210Z', 'url(#night)') +
      stars(260, [-210, -120, 1700, 700], 4) +
      ringedPlanet(960, 470, 340, -12) +
      '<circle cx="1170" cy="206" r="330" fill="url(#sun)"/><ellipse cx="430" cy="330" rx="330" ry="110" fill="url(#wash)"/>',
  );

/**
 * The view is ten times as large as the picture, so a ship drawn 1000 long comes out 100 wide.
 */
const escort = (kind: number) => () =>
  svg(
    { width: 120, height: 60, view: [-600, -300, 1200, 600] },
    group('scale(1)', shipShapes(`${kind}`, [14, -32, 0])),
  );

/** What the hub of the carrier shows. */
export const carrierPieces: Record<string, () => string> = {
  ship,
  orbit,
  escort1: escort(1),
  escort2: escort(2),
  escort3: escort(3),
  /** Darkens the side on which people stand. */
  shadow: () =>
    svg(
      { width: 420, height: 16 },
      '<linearGradient id="s"><stop stop-color="#0b121b" stop-opacity=".7"/><stop offset="1" stop-color="#0b121b" stop-opacity="0"/></linearGradient>' +
        path('M0 0H420V16H0Z', 'url(#s)'),
    ),
  /** Makes words over a picture readable. */
  foot: () =>
    svg(
      { width: 16, height: 60 },
      downGradient('f', [0, '#0b121b', 0], [0.4, '#0b121b', 0.86], [1, '#0b121b', 0.96]) +
        path('M0 0H16V60H0Z', 'url(#f)'),
    ),
};
