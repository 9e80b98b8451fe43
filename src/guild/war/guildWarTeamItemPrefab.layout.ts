/*
 * Lays out the small card of one team: three unit pictures, name, power and where it is, with the
 * whole card as a button.
 */
import { Button } from '../../engine/ui/Button';
import { framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { guildWarTeamItemPrefab } from './guildWarTeamItemPrefab';

/**
 * The pictures begin at 6, 48 and 90 and are 48 wide, so each covers 6 of the one before. The last
 * ends at 138, just before the texts at 146.
 */
export default widget(
  guildWarTeamItemPrefab,
  300,
  82,
  [
    framed('_ground', 'ui/panel', whole),
    ...[0, 1, 2].map((index) => picture(`_unit${index}`, '', { left: 6 + index * 42, width: 48, height: 48 })),
    text('_labName', { left: 146, width: 78, top: 12, size: 19, bold: true }),
    text('_labPower', { right: 12, width: 72, top: 12, size: 19, bold: true, align: 'right' }),
    countdown('_labWhere', { left: 146, right: 10, bottom: 12, size: 17, weight: 600 }),
  ],
  { with: has(Button) },
);
