/*
 * Draws the pictures for the fleet's mail: the sorting wall, envelopes, a striped edge and a
 * stamp. `mailRoom` fills its pigeonholes through `post`, which takes its numbers from one seeded
 * row shared by all holes, so the order of the holes and of the draws decides the picture. The
 * small pieces use no chance and are reached through the table at the end.
 */
import { colors, mixColors } from '../draw/palette';
import { randomRow, seedOf } from '../draw/random';
import { circle, downGradient, group, line, path, roundGradient, short, svg } from '../draw/svg';

const paper = { light: '#f6f0df', mid: '#e4d9bd', dark: '#b8a983' };
/** Of stamps, seals and the edges of letters. */
const inks = ['#2f5f86', '#c9862e', '#4d7a56', '#7a4a78'];

/**
 * The pitch of the pigeonholes, boards included: boards 7 thick leave openings of 89 by 61.
 */
const cell = { width: 96, height: 68 };

/** What sticks out of a pigeonhole. */
function post(x: number, y: number, random: () => number): string {
  // None to three letters. The third ends at most 12 + 44 + 6 + 18 = 80 from the left, still
  // inside a cell of 96.
  const count = Math.floor(random() * 4);
  return Array.from({ length: count }, (_, i) => {
    const high = 20 + random() * 24;
    const at = x + 12 + i * 22 + random() * 6;
    // A coloured letter draws a second number for its ink, so changing the 0.3 shifts every letter
    // after it.
    const tint = random() < 0.3 ? inks[Math.floor(random() * inks.length)] : paper.mid;
    return path(`M${short(at)} ${y + 60}v${short(-high)}h18v${short(high)}z`, mixColors(tint, colors.ink, 0.76));
  }).join('');
}

/** The wall where the fleet's letters are sorted, at night: one lamp still burns. */
export function mailRoom(): string {
  const random = randomRow(seedOf('post'));
  const columns = Array.from({ length: 18 }, (_, i) => -210 + i * cell.width);
  // Eleven boards from -60 to 620. The space under the last, down to the desk at 688, gets no
  // letters, which is why `slice` drops that row below.
  const rows = Array.from({ length: 11 }, (_, i) => -60 + i * cell.height);
  const boards =
    columns.map((x) => `M${x} -60v748h7v-748z`).join('') + rows.map((y) => `M-210 ${y}h1700v7h-1700z`).join('');
  const edges = rows.map((y) => `M-210 ${y + 0.5}H1490`).join('');
  // Boards follow the letters and cover what touches them; the lamp comes last so that its glow
  // lies over wall, post and desk alike.
  return svg(
    { width: 1700, height: 960, view: [-210, -120, 1700, 960] },
    downGradient('wall', [0, '#070d15'], [1, '#101c28']) +
      downGradient('desk', [0, '#22303f'], [1, '#0a1119']) +
      roundGradient('lamp', [
        [0, '#ffd9a0', 0.3],
        [0.5, '#ffb860', 0.1],
        [1, '#ffb860', 0],
      ]) +
      path('M-210 -120H1490V840H-210Z', 'url(#wall)') +
      columns.flatMap((x) => rows.slice(0, -1).map((y) => post(x, y, random))).join('') +
      path(boards, '#16212e') +
      line(edges, '#3f566c', 1, 'opacity=".5"') +
      path('M-210 688H1490V840H-210Z', 'url(#desk)') +
      line('M-210 688H1490', '#5b7790', 1.5, 'opacity=".6"') +
      circle(880, 260, 760, 'url(#lamp)'),
  );
}

/** A letter in its envelope: sealed, or read. */
function envelope(isOpen: boolean): string {
  // Both flaps hinge at y 18: open, the tip points up to 2; closed, it hangs down to 38.
  const flap = isOpen ? 'M4 18L32 2L60 18Z' : 'M4 18L32 38L60 18Z';
  const sheet = isOpen ? path('M12 8H52V40H12Z', paper.light) + line('M18 15H46M18 21H40', paper.dark, 2) : '';
  // An open flap goes behind the sheet, a closed one over the front with the seal on its tip. The
  // body has no fill when open, or it would hide the sheet, which shows above the notch of the
  // front.
  return svg(
    { width: 64, height: 56 },
    (isOpen ? path(flap, paper.dark) : '') +
      sheet +
      path('M4 18H60V52H4Z', isOpen ? 'none' : paper.mid) +
      path('M4 18L32 38L60 18V52H4Z', isOpen ? paper.mid : paper.light) +
      path('M4 52L27 33M60 52L37 33', 'none', `stroke="${paper.dark}" stroke-width="1.5"`) +
      (isOpen ? '' : path(flap, paper.mid, `stroke="${paper.dark}" stroke-width="1.5"`)) +
      (isOpen ? '' : circle(32, 36, 7.5, '#c9862e') + circle(32, 36, 4.5, '#ffc858')),
  );
}

/** The edge of a letter that has flown. */
const stripes = () =>
  svg(
    { width: 840, height: 10 },
    Array.from({ length: 30 }, (_, i) =>
      path(`M${i * 28} 10L${i * 28 + 6} 0h12l-6 10z`, i % 2 ? inks[0] : inks[1]),
    ).join(''),
  );

/** The fleet's own stamp, and the mark over it. */
function stamp(): string {
  const teeth = Array.from({ length: 40 }, (_, i) => {
    // Ten teeth a side, in the order top, right, bottom, left. Tooth 23 is on side 2 at 3 * 9 + 5
    // = 32, so it lands at 76, 108 after the shift. The upright sides stretch the spacing by 1.12
    // to suit their greater length.
    const [side, at] = [Math.floor(i / 10), (i % 10) * 9 + 5];
    const [x, y] = [
      [at, 0],
      [90, at * 1.12],
      [at, 104],
      [0, at * 1.12],
    ][side];
    return circle(x + 44, y + 4, 2.6, '#efe7d2');
  }).join('');
  // The postmark is drawn last and centred at x 36, left of the paper's edge at 44, so its rings
  // lie partly on the stamp and partly beside it.
  return svg(
    { width: 140, height: 112 },
    downGradient('s', [0, '#16344c'], [1, '#4a90b0']) +
      path('M44 4h90v104h-90z', paper.light) +
      teeth +
      path('M52 12h74v88h-74z', 'url(#s)') +
      circle(98, 34, 13, '#ffd9a0', 'opacity=".85"') +
      path('M52 100V84L74 76L96 82L126 68V100Z', '#0f2233') +
      group(
        'translate(60 44) scale(1.3)',
        path('M2 14L8 9H34L42 12L34 15H8ZM12 9L16 4H22L21 9M12 15L16 20H21L20 15', '#e8f4fa'),
      ) +
      group(
        'translate(36 66) rotate(-12)',
        circle(0, 0, 30, 'none', 'stroke="#3a3428" stroke-width="2.5" opacity=".55"') +
          circle(0, 0, 22, 'none', 'stroke="#3a3428" stroke-width="1.5" opacity=".55"') +
          line(
            'M-14 -3H14M-10 6H10M32 -12q9 -5 18 0t18 0M32 0q9 -5 18 0t18 0M32 12q9 -5 18 0t18 0',
            '#3a3428',
            2.5,
            'opacity=".5"',
          ),
      ),
  );
}

export const mailPieces: Record<string, () => string> = {
  sealed: () => envelope(false),
  read: () => envelope(true),
  stripes,
  stamp,
};
