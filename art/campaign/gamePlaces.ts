import { colors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { downGradient, line, path, roundGradient, svg } from '../draw/svg';

/** Past the 1280 x 720 of the screen on every side. */
const whole = { width: 1700, height: 960, view: [-850, -480, 1700, 960] } as const;
const all = 'M-850 -480H850V480H-850Z';

const shade = (open: number) =>
  roundGradient('shade', [
    [0, '#05090e', 0],
    [open, '#05090e', 0.1],
    [1, '#05090e', 0.86],
  ]) + path(all, 'url(#shade)');

/** A room of archives around a lock: racks with lamps, and the round door behind it. */
function vault(): string {
  const random = randomRow(7);
  let racks = '';
  for (let i = 0; i < 14; i++) {
    const x = -850 + i * 122;
    racks += path(`M${x} -480H${x + 112}V480H${x}Z`, 'url(#rack)') + path(`M${x} -480H${x + 3}V480H${x}Z`, '#35546d');
    for (let y = -450; y < 450; y += 36) {
      racks += path(`M${x + 12} ${y}H${x + 100}V${y + 26}H${x + 12}Z`, '#0d1925');
      const lamps = Math.floor(random() * 5);
      for (let lamp = 0; lamp < lamps; lamp++) {
        const color = random() < 0.7 ? colors.cyan : colors.amber;
        racks += path(
          `M${x + 20 + lamp * 13} ${y + 10}h7v5h-7Z`,
          color,
          `opacity="${(0.25 + random() * 0.6).toFixed(2)}"`,
        );
      }
    }
  }
  const bolts = Array.from({ length: 16 }, (_, i) => {
    const angle = (i / 16) * 2 * Math.PI;
    const at = (r: number, turn = 0) =>
      `${Math.round(Math.cos(angle + turn) * r)} ${Math.round(Math.sin(angle + turn) * r)}`;
    return `M${at(392, -0.05)}L${at(440, -0.04)}L${at(440, 0.04)}L${at(392, 0.05)}Z`;
  });
  return svg(
    whole,
    downGradient('rack', [0, '#0f1d2b'], [0.5, '#1b3144'], [1, '#0d1824']) +
      downGradient('door', [0, '#2b475e'], [0.5, '#17293a'], [1, '#223b50']) +
      path(all, '#0a131d') +
      racks +
      `<circle r="452" fill="#0a131d"/><circle r="440" fill="url(#door)"/><circle r="392" fill="#0f1c29" stroke="#4f7690" stroke-width="2"/>` +
      path(bolts.join(''), '#35546d') +
      `<circle r="372" fill="none" stroke="${colors.cyan}" stroke-opacity=".35" stroke-width="3" stroke-dasharray="90 26"/>` +
      line('M-340 0H340M0 -340V340M-240 -240L240 240M-240 240L240 -240', '#1c3143', 10) +
      shade(0.5),
  );
}

export const gamePlaces: Record<string, () => string> = { lock: vault };
