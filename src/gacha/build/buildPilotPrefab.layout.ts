import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { button, panel, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { unitLine } from '../pieces/unitLine.layout';
import { buildPilotPrefab } from './buildPilotPrefab';

/** One kind of invitation, and how many there are. */
const invitation = (name: string, key: string, left: number): Piece =>
  framed(`_${name}`, 'ui/panel', { left, top: 46, width: 112, height: 84, with: has(Button) }, [
    framed(`_${name}On`, 'ui/panelOn', { ...whole, active: false }),
    picture(`_${name}Icon`, '', { left: 12, top: 10, width: 36, height: 36 }),
    text(`_${name}Count`, { size: 22, bold: true, right: 12, top: 14, width: 50 }),
    text('word', { key, size: 18, weight: 600, left: 6, right: 6, bottom: 8, align: 'center' }),
    box(`_${name}Dot`, { ...whole, with: has(Reminder) }, [redDot()]),
  ]);

/** Pilots don't come in crates: they are invited. */
export default screen(buildPilotPrefab, [
  panel(whole, [
    text('title', { key: 'ui_invitations', size: 20, bold: true, left: 16, right: 16, top: 12 }),
    invitation('normal', 'ui_inviteOrdinary', 16),
    invitation('ace', 'ui_inviteAces', 136),
    text('among', { key: 'ui_amongOthers', size: 17, weight: 600, left: 16, right: 16, top: 142, color: color.dim }),
    ...[0, 1, 2].map((index) => unitLine(`_other${index}`, { left: 16, top: 170 + index * 84 })),
    button('_btnRewards', '6_build_10005', { left: 16, bottom: 16, width: 232, height: 48 }),
  ]),
]);
