/*
 * Draws the shop's outdoor and vault pictures as SVG strings. `quay` builds its furniture as
 * solids, turns them as one body, and uses the same list twice: for the halo gradients in the
 * definitions and for the drawing itself. `vault` works with flat paths alone, and `freighter`
 * sets one ship's shapes at two scales. Shapes are painted in the order they are joined, so the
 * farthest come first.
 */
import { ringedPlanet, skyDefs, stars } from '../backgrounds/sky';
import { circle, downGradient, group, line, path, roundGradient, svg } from '../draw/svg';
import { shipShapes } from '../ships/ship';
import { block, crew, glowLamp, steel } from '../solids/furniture';
import { drawSolids, halosOf, type PlaceLight } from '../solids/render';
import { turn } from '../solids/solid';

/** Light of the rising sun, and what the deck throws back. */
export const dawn: PlaceLight = { rim: '#ffd9a0', floor: '#6a86a0' };

/** Where supplies come in: posts and a few of the crew before the sky, and a deck that runs towards the viewer. */
export function quay(): string {
  // One turn over the whole list keeps posts, lamps and crew on the same tilted ground. Lamps
  // stand at z -134, 16 nearer than their posts, whose half depth is 13, so they clear the front.
  // Their feet alternate between 150 and 170.
  const furniture = turn(
    [
      ...[-946, -532, -220, 120, 510].flatMap((x, i) => [
        ...block(steel, x, 0, -150, 26, 470, 26, 6),
        ...block(glowLamp, x, 150 + (i % 2) * 20, -134, 8, 46, 4),
      ]),
      ...block(steel, -220, 330, -150, 1900, 22, 30),
      ...crew(-298, -40, 1, 60),
      ...crew(-40, -60, 0, -40),
      ...crew(228, -50, 3, 20),
    ],
    [10, 0, 0],
  );
  // Seams spread from 84 apart at the horizon to 340 apart at the lower edge. The middle one, i =
  // 16, stands upright at x 740; i = 17 runs from 824 to 1080. Drawn on upwards, they would all
  // meet at 740, 176.
  const boards = Array.from({ length: 33 }, (_, i) => `M${740 + (i - 16) * 84} 340L${740 + (i - 16) * 340} 840`);
  // The deck comes after sky, planet and glow because it must cover what they leave below y 340.
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    `<defs>${skyDefs}<clipPath id="disc"><circle r="150"/></clipPath>${halosOf(furniture)}</defs>` +
      roundGradient('dawn', [
        [0, '#fff4d8'],
        [0.16, '#ffd48a', 0.9],
        [0.5, '#ff9a4a', 0.3],
        [1, '#ff9a4a', 0],
      ]) +
      downGradient('deck', [0, '#5a4a42'], [0.18, '#2c3a48'], [1, '#0b121b']) +
      path('M-210 -120H1490V840H-210Z', 'url(#sky)') +
      stars(200, [-210, -110, 1700, 440], 3) +
      ringedPlanet(360, 250, 150) +
      `<ellipse cx="1010" cy="330" rx="520" ry="280" fill="url(#dawn)"/>` +
      path('M-210 340H1490V840H-210Z', 'url(#deck)') +
      line(
        `${boards.join('')}M-210 362H1490M-210 392H1490M-210 436H1490M-210 510H1490M-210 630H1490`,
        '#0b121b',
        2,
        'stroke-opacity=".45"',
      ) +
      group('translate(740 372)', drawSolids(furniture, { place: dawn, grain: 0.4 })),
  );
}

/** The freighter that lies off the quay, and a smaller one far behind it. */
export const freighter = () =>
  svg(
    { width: 760, height: 250, view: [-360, -140, 760, 250] },
    group('translate(300 -70) scale(-.1 .1)', shipShapes('3', [14, -24, 0], 6)) +
      group('translate(0 10) scale(.46)', shipShapes('2', [14, -24, 0], 1)),
  );

/** Where diamonds are kept: a wall of strongboxes. */
export function vault(): string {
  // Boxes of 82 by 76 at a pitch of 90 by 84 leave gaps of 8. Box 45 is column 5, row 2, so it
  // starts at 212, 76. The outermost ones run over the picture's edges.
  const boxes = Array.from({ length: 12 * 20 }, (_, i) => {
    const [column, row] = [i % 20, Math.floor(i / 20)];
    const [x, y] = [-238 + column * 90, -92 + row * 84];
    // Five shades, from 0.16 to 0.28. A step sideways shifts the remainder by 3 and a step down by
    // 2, so direct neighbours never match.
    const shade = (0.16 + ((row * 7 + column * 3) % 5) * 0.03).toFixed(2);
    return (
      path(`M${x} ${y}h82v76h-82Z`, '#0a1a28', `opacity="${shade}"`) +
      circle(x + 68, y + 38, 4, '#8fc6dc', 'opacity=".3"')
    );
  });
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    roundGradient(
      'vault',
      [
        [0, '#3f86a8'],
        [0.45, '#1a3d56'],
        [1, '#0a141f'],
      ],
      'cx=".66" cy=".38" r=".7"',
    ) +
      path('M-210 -120H1490V840H-210Z', 'url(#vault)') +
      boxes.join(''),
  );
}
