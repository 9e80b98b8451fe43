import { colors } from '../draw/palette';
import { cutPath, downGradient, line, path, type Stop, short, svg } from '../draw/svg';

/**
 * Panels are drawn small and stretched between their corners. The corners hold one plain colour each; the colour
 * changes only in the stretched middle, so a big panel shows an even gradient.
 */
interface Panel {
  width: number;
  height: number;
  cut: number;
  /** How much of each edge stays as it is when the panel is stretched. */
  inset: number;
  top: string;
  end: string;
  opacity?: number;
  edge?: string;
  /** Cut only the upper left corner. */
  open?: boolean;
  /** Shown near its drawn height: the gradient runs from edge to edge. */
  whole?: boolean;
}

const steel = { top: colors.panelTop, end: colors.panelEnd, opacity: 0.94, edge: colors.line };
const amber = { top: colors.amberTop, end: colors.amberEnd, whole: true };
const small = { width: 40, height: 40, inset: 14 };
const big = { width: 60, height: 60, inset: 22, cut: 18 };

const panels: Record<string, Panel> = {
  panel: { ...small, ...steel, cut: 12 },
  panelOn: { ...small, cut: 12, top: '#244b62', end: '#1f4054', edge: colors.cyan },
  panelAmber: { ...small, ...steel, cut: 12, edge: colors.amber },
  button: { ...small, cut: 10, top: '#253e53', end: '#1e3344', edge: colors.line },
  buttonMain: { ...small, ...amber, cut: 10 },
  buttonOff: { ...small, cut: 10, top: '#26323d', end: '#202a34', edge: '#2f3c48' },
  row: { ...small, cut: 8, top: '#182533', end: '#14202c', edge: colors.line },
  well: { ...small, cut: 6, top: colors.ink, end: colors.ink, edge: '#26384a' },
  tag: { ...small, ...amber, cut: 8 },
  cellOn: { ...small, cut: 10, top: '#45b9d0', end: '#2f8ba3', edge: colors.cyan },
  cell: { ...small, cut: 10, top: '#1d2b3b', end: '#182431', edge: colors.line },
  panelBig: { ...big, ...steel },
  panelBigOn: { ...big, top: '#244b62', end: '#1f4054', edge: colors.cyan },
  popup: { ...big, top: '#14202d', end: '#121c28', edge: colors.line },
  popupTitle: { ...big, height: 42, top: '#21364a', end: '#1b2c3c', open: true, whole: true },
  campaign: { ...big, ...amber },
};

function draw({ width, height, cut, inset, top, end, opacity = 1, edge, open, whole }: Panel): string {
  const rim = edge ? 0.5 : 0;
  const [w, h] = [width - 2 * rim, height - 2 * rim];
  const shape = open ? `M${cut} 0H${width}V${height}H0V${cut}Z` : cutPath(rim, rim, w, h, cut);
  const from: Stop = [whole ? 0 : Number(short(inset / height)), top, opacity];
  const to: Stop = [whole ? 1 : Number(short(1 - inset / height)), end, opacity];
  return svg({ width, height }, downGradient('f', from, to) + path(shape, 'url(#f)', edge ? `stroke="${edge}"` : ''));
}

const toast = () =>
  svg(
    { width: 440, height: 38 },
    path('M0 0H440L428 38H12Z', colors.ink, 'opacity=".94"') + line('M0 .5H440', colors.cyan),
  );

const band = () =>
  svg(
    { width: 16, height: 260 },
    path('M0 0H16V260H0Z', colors.ink, 'opacity=".9"') +
      line('M0 .5H16M0 259.5H16', colors.amber, 1, 'stroke-opacity=".7"'),
  );

const bandTitle = () =>
  svg(
    { width: 340, height: 40 },
    downGradient('f', [0, colors.amberTop], [1, colors.amberEnd]) + path('M0 0H340L320 40H20Z', 'url(#f)'),
  );

/** Every stretched piece of the user interface, by its name under `ui/`. */
export const panelPictures: Record<string, () => string> = {
  ...Object.fromEntries(Object.entries(panels).map(([name, panel]) => [name, () => draw(panel)])),
  toast,
  band,
  bandTitle,
};
