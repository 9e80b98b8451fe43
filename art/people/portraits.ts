import { colors, mixColors, tierColor } from '../draw/palette';
import { seedOf } from '../draw/random';
import { circle, cutPath, downGradient, group, line, path, svg } from '../draw/svg';
import { unitBust, unitHead, unitSpeaker } from '../units/portrait';
import { personShapes } from './person';

/** Players may show a unit instead of a face: its name is the unit's number. */
const isUnit = (name: string) => /^2\d{4}$/.test(name);

const grounds = ['#2d6f93', '#35745c', '#8a4a3c', '#5d4a8c', '#8a6a2c', '#3d5068'];

/** A square head picture with its own ground. */
export function headPicture(name: string, size = 100): string {
  if (isUnit(name)) return unitHead(name, size, false);
  return svg({ width: size, height: size, view: [0, 0, 100, 100] }, headShapes(name));
}

/** A person's head to lie in an item frame: its foot bar stays free. */
export function framedHead(name: string): string {
  return svg(
    { width: 100, height: 100 },
    `<clipPath id="f"><path d="M11 2H98V77L89 86H2V11Z"/></clipPath><g clip-path="url(#f)">${headShapes(name)}</g>`,
  );
}

/** A person's file: a folder in its tier's colour, and on it their photograph. */
export function dossier(name: string, tier: string, size = 100, scale = 1): string {
  return svg(
    { width: size, height: size, view: [0, 0, 100, 100] },
    `<clipPath id="p"><path d="M0 0H100V100H0Z"/></clipPath>` +
      group(
        `translate(50 46) scale(${scale}) translate(-50 -46)`,
        path('M20 14H44L49 20H80V80H20Z', mixColors(tier, colors.ink, 0.35)) +
          path('M20 26H80V80H20Z', tier) +
          group(
            'translate(30 28) rotate(-4)',
            path('M0 0H42V48H0Z', '#f6f9fb') +
              group('translate(3 3) scale(.36)', `<g clip-path="url(#p)">${headShapes(name)}</g>`),
          ),
      ),
  );
}

function headShapes(name: string): string {
  const tint = grounds[seedOf(name) % grounds.length];
  return (
    downGradient('b', [0, tint], [1, mixColors(tint, colors.ink, 0.62)]) +
    path('M0 0H100V100H0Z', 'url(#b)') +
    path('M0 62L62 0H100L0 100Z', '#fff', 'opacity=".06"') +
    `<svg width="100" height="100" viewBox="0 0 100 100"><g transform="translate(50 54) scale(.32)">${personShapes(name)}</g></svg>`
  );
}

/** Head and chest, or down to the hips, on clear ground. */
export function personPicture(name: string, width: number, height: number): string {
  // A low picture shows the chest, a tall one everything to the hips.
  const isTall = height > width * 1.25;
  if (isUnit(name)) return (isTall ? unitSpeaker : unitBust)(name, width, height);
  const tall = isTall ? 660 : 420;
  const wide = (tall * width) / height;
  return svg({ width, height, view: [-wide / 2, -150, wide, tall] }, personShapes(name));
}

/**
 * Somebody in a dialogue: taller than the screen shows, as the lower third stands behind the text. Machines that have
 * something to say stand there, too.
 */
export function speakerPicture(name: string): string {
  const machine = /_(2\d{4})/.exec(name)?.[1];
  if (machine) return unitSpeaker(machine, 560, 960);
  return svg({ width: 560, height: 960, view: [-250, -139, 500, 857] }, personShapes(name));
}

/** Frames for head pictures: a ring in its tier's colour that grows richer with its number. */
export function headFrame(id: number): string {
  const color = id <= 1 ? '#5b7790' : tierColor(1 + (id % 6));
  const wings =
    id % 3 === 2
      ? path('M-56 14L-72 -8L-56 -30L-52 -8ZM56 14L72 -8L56 -30L52 -8Z', color, 'transform="scale(.84)"')
      : '';
  const crest =
    id % 4 === 3 ? path('M-16 -52L-10 -62L0 -56L10 -62L16 -52L0 -44Z', mixColors(color, '#ffffff', 0.4)) : '';
  const studs =
    id > 1
      ? [45, 135, 225, 315]
          .map(
            (angle) =>
              `<path d="M-6 -50L0 -57L6 -50L0 -43Z" fill="${mixColors(color, '#ffffff', 0.45)}" transform="rotate(${angle})"/>`,
          )
          .join('')
      : '';
  return svg(
    { width: 120, height: 120, view: [-60, -60, 120, 120] },
    wings +
      circle(0, 0, 50, 'none', `stroke="${color}" stroke-width="5"`) +
      circle(0, 0, 46, 'none', `stroke="${colors.ink}" stroke-width="2"`) +
      studs +
      crest,
  );
}

/** The card behind a pilot, in the colour of the pilot's quality. */
export function qualityCard(quality: number, width: number, height: number): string {
  const color = tierColor(quality);
  return svg(
    { width, height },
    downGradient('c', [0, mixColors(color, colors.ink, 0.78)], [1, mixColors(color, colors.ink, 0.42)]) +
      path(
        cutPath(1, 1, width - 2, height - 2, Math.min(16, width / 8)),
        'url(#c)',
        `stroke="${color}" stroke-width="2"`,
      ) +
      line(`M${width * 0.1} ${height - 8}H${width * 0.82}`, color, 3),
  );
}
