import { type PlaceName, places } from '../../src/pve/hub/places';
import { stars } from '../backgrounds/sky';
import { circle, downGradient, path, svg } from '../draw/svg';
import { band, haze, motes, room } from '../places/hall';
import { drawSolids, halosOf, type PlaceLight } from '../solids/render';
import { move, type Solid } from '../solids/solid';
import { againstLight, standingSolids } from '../units/portrait';
import { campfire, huntersCamp } from './camp';
import { corridor } from './corridor';
import { giants, iceField } from './iceField';
import { placeSolids } from './places';
import { scrapyard } from './scrapyard';
import { supplies } from './supplies';
import { tags } from './tags';
import { tower } from './tower';

const evening: PlaceLight = { rim: '#ffc88a', floor: '#3a2a4a' };
/** Light falls off towards the ground, which for a floating rock lies far below. */
const lift = 400;

function place(name: PlaceName, solids: Solid[], light = evening): string {
  const { view, scale } = places[name];
  const [left, top, width, height] = view;
  const lifted = move(solids, [0, lift, 0]);
  return svg(
    { width: width * scale, height: height * scale, view: [left, top - lift, width, height] },
    `<defs>${halosOf(lifted)}</defs>${drawSolids(lifted, { place: light, edge: 0.3 })}`,
  );
}

/** Who walks before the sun shows an outline and its lamps. */
const fortress = () =>
  place('fortress', againstLight(standingSolids('20511'), '#3a1c34'), { rim: '#c8604a', floor: '#4a2238' });

/** The edge of the world at dusk, the sun behind it. */
const dusk = () =>
  room(
    `<defs>${downGradient('dusk', [0, '#0a0d1e'], [0.34, '#2a2148'], [0.56, '#8a3f58'], [0.7, '#f08a4a'], [0.78, '#ffd08a'], [1, '#ffe2a0'])}${downGradient('land', [0, '#6a3048'], [0.18, '#2a1c34'], [1, '#0a0f1a'])}</defs>` +
      band(-130, 850, 'url(#dusk)') +
      stars(280, [-230, -130, 1740, 460], 3) +
      haze(650, 440, 620, '#ffd98a', 0.9) +
      circle(650, 330, 208, '#ffd98a', 'opacity=".5"') +
      circle(650, 330, 192, '#fff3dc') +
      path('M-230 604Q640 406 1510 604V850H-230Z', 'url(#land)') +
      path('M-230 604Q640 406 1510 604V609Q640 412 -230 609Z', '#ffc88a') +
      motes(70, '#ffe2a0', 5, 0.7),
  );

const { drill, ...others } = placeSolids;

/** What the hub of the sorties is made of; `drill7` is the tower with seven lit floors. */
export const sortiesPieces: Record<string, () => string> = {
  dusk,
  scrapyard,
  huntersCamp,
  campfire,
  iceField,
  ...giants,
  fortress,
  ...tags,
  ...tower,
  ...supplies,
  ...Object.fromEntries([1, 2, 3, 4].map((type) => [`corridor${type}`, () => corridor(type)])),
  ...Object.fromEntries(
    Object.entries(others).map(([name, solids]) => [name, () => place(name as PlaceName, solids())]),
  ),
};

export const drillTower = (lit: number) => place('drill', drill(lit));
