import { colors } from '../draw/palette';
import { cutPath, downGradient, line, path, rightGradient, type Stop, svg } from '../draw/svg';

/** The sides of a battle. */
const own = colors.cyan;
const enemy = '#ff7a4d';

/** A player's plate: from the screen's edge to a slanted end in the middle, which isn't stretched. */
function plate(side: string, mirrored: boolean): string {
  const fade: Stop[] = [
    [0, colors.ink, 0.95],
    [0.6, colors.ink, 0.84],
    [1, colors.ink, 0.4],
  ];
  const body = `${path('M0 0H160L120 58H0Z', 'url(#f)')}${path('M0 58H120L118 61H0Z', side, 'opacity=".85"')}`;
  const turned = mirrored ? `<g transform="translate(160 0) scale(-1 1)">${body}</g>` : body;
  return svg({ width: 160, height: 61 }, rightGradient('f', ...fade) + turned);
}

const round = () =>
  svg(
    { width: 222, height: 69 },
    path('M7 0H215L189 66H33Z', colors.ink, 'opacity=".94"') +
      path('M33 66H189L187.800 69H34.200Z', colors.amber) +
      path('M7 0L33 66H26L0 0Z', own, 'opacity=".9"') +
      path('M215 0L189 66H196L222 0Z', enemy, 'opacity=".9"'),
  );

const total = () =>
  svg(
    { width: 340, height: 46 },
    rightGradient('f', [0, colors.ink, 0], [0.3, colors.ink, 0.68], [0.7, colors.ink, 0.68], [1, colors.ink, 0]) +
      path('M0 0H340L316 46H24Z', 'url(#f)'),
  );

const cell =
  (edge: string, fill: string, width = 1) =>
  () =>
    svg(
      { width: 42, height: 42 },
      path(cutPath(width / 2, width / 2, 42 - width, 42 - width, 8), fill, `stroke="${edge}" stroke-width="${width}"`),
    );

const ship = (side: string) => () =>
  svg(
    { width: 104, height: 44 },
    path(cutPath(0.5, 0.5, 103, 43, 9), colors.ink, `fill-opacity=".82" stroke="${side}" stroke-opacity=".7"`),
  );

const key = (edge: string, top: string, end: string) => () =>
  svg(
    { width: 68, height: 58 },
    downGradient('f', [0, top, 0.94], [1, end, 0.94]) +
      path(cutPath(0.5, 0.5, 67, 57, 11), 'url(#f)', `stroke="${edge}"`),
  );

/** Darkens the lower edge beneath the buttons. */
const foot = () =>
  svg(
    { width: 8, height: 130 },
    downGradient('f', [0, '#05090e', 0], [1, '#05090e', 0.72]) + path('M0 0H8V130H0Z', 'url(#f)'),
  );

/** A bar of a boss's health, 621 long with an edge that leans by 11; bars follow each other in two colours. */
const bossBar = (top: string, end: string) => () =>
  svg({ width: 632, height: 24 }, downGradient('f', [0, top], [1, end]) + path('M0 0H621L632 24H11Z', 'url(#f)'));

const bossWell = () =>
  svg(
    { width: 640, height: 32 },
    path('M0 0H627L640 32H13Z', colors.ink, 'fill-opacity=".88"') +
      line('M0.500 .5H627L639.500 31.500H13Z', '#5a3a34', 1.5),
  );

/** What only the HUD of a battle is made of. */
export const hudPictures: Record<string, () => string> = {
  hudPlate1: () => plate(own, false),
  hudPlate2: () => plate(enemy, true),
  hudRound: round,
  hudTotal: total,
  hudShip1: ship(own),
  hudShip2: ship(enemy),
  hudSkill: cell(colors.line, '#101a26'),
  hudSkillReady: cell(colors.amber, '#1f4054', 2),
  hudKey: key(colors.line, colors.panelTop, colors.panelEnd),
  hudKeyOn: key(own, '#244b62', '#1f4054'),
  hudFoot: foot,
  bossWell,
  bossBarOdd: bossBar('#ff8a5c', '#d8341f'),
  bossBarEven: bossBar('#ffc858', '#e0801a'),
};
