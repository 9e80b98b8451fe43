import { campBadge, jobBadge } from '../badges/badges';
import { named } from '../draw/named';
import { downGradient, line, path, svg } from '../draw/svg';
import { embers, fade, glow } from '../draws/light';
import { city, gate } from './mirrorWorld';
import { stop } from './stops';
import { underSun } from './suns';

const [wide, high] = [1102, 404];
/** Where the glass is seen from its edge. */
const edge = 552;

/** The own side of the glass, and the other one. */
const bothSides = () =>
  svg(
    { width: wide, height: high },
    downGradient('here', [0, '#060d14'], [0.5, '#143040'], [1, '#0a1620']) +
      downGradient('there', [0, '#0c2a1c'], [0.5, '#4f8a3a'], [1, '#0d2416']) +
      path(`M18 0H${edge + 40}L${edge - 40} ${high}H0V18Z`, 'url(#here)') +
      path(`M${edge + 40} 0H${wide}V${high}H${edge - 40}Z`, 'url(#there)') +
      glow('sun', 860, 190, 340, 190, fade(0, '#e4ffb0', 0.6, 1, '#9be84a', 0)) +
      glow('lamp', 240, 200, 340, 180, fade(0, '#4fd1e8', 0.3, 1, '#4fd1e8', 0)) +
      path(embers(60, 7, [edge, 20, 540, 370], 2.4), '#efffc8', 'opacity=".8"') +
      line(`M${edge + 40} 0L${edge - 40} ${high}`, '#d8ff9a', 18, 'opacity=".25"') +
      line(`M${edge + 40} 0L${edge - 40} ${high}`, '#f8ffe8', 4),
  );

/** What is offered stands here. */
const onGlass = () =>
  svg(
    { width: wide, height: high },
    downGradient('air', [0, '#050c12'], [0.7, '#12403a'], [1, '#7fb06a']) +
      path(`M18 0H${wide}V206H0V18Z`, 'url(#air)') +
      downGradient('floor', [0, '#b8e87a'], [0.1, '#3f7a4a'], [0.5, '#0f2c2a'], [1, '#081418']) +
      path(`M0 206H${wide}V${high}H0Z`, 'url(#floor)') +
      line(`M0 206H${wide}`, '#f4ffc8', 2) +
      path(embers(50, 9, [20, 20, 1060, 350], 2.4), '#e4ffb0', 'opacity=".8"'),
  );

const ellipse = (color: string, dash = '') =>
  svg(
    { width: 120, height: 44 },
    `<ellipse cx="60" cy="22" rx="56" ry="18" fill="${color}" fill-opacity="${dash ? 0.06 : 0.2}" stroke="${color}" stroke-width="3"${dash}/>`,
  );

const pieces: Record<string, () => string> = {
  city,
  gate,
  bothSides,
  onGlass,
  ringOwn: () => ellipse('#4fd1e8'),
  ringFoe: () => ellipse('#a4ec5a'),
  ringFree: () => ellipse('#4fd1e8', ' stroke-dasharray="7 6"'),
};

const badges = { camp: campBadge, role: jobBadge };

/**
 * "shop" is a stop with a stall, "shopLit" one that can be reached and "shopFar" one far ahead, "camp2" the badge of a supply,
 * and "city_3" the city as it looks on the third run.
 */
export function dimensionPicture(name: string): string | undefined {
  const [, shown, run] = /^(\w+)_([23])$/.exec(name) ?? [];
  const first = shown && dimensionPicture(shown);
  if (first) return underSun(first, run);
  const [, kind, look] = /^(none|repair|revive|support|shop)(Lit|Far)?$/.exec(name) ?? [];
  const [, whom, number] = /^(camp|role)(\d)$/.exec(name) ?? [];
  if (whom) return badges[whom as keyof typeof badges](Number(number), 160);
  return kind ? stop(kind, look) : named(pieces, name)?.();
}
