/*
 * Lays out a quarry's card of 360 by 532: name and description on top, then the weakness band, the
 * floors, the drops, a hint and the two buttons. Texts with a key are fixed, while the nodes whose
 * names begin with an underscore are filled by the class through those names, so renaming one
 * means changing it there too. Each button carries a second label, one for the floor to sweep and
 * one for the fights left.
 */
import { amberButton, button, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { pveMAwarItem1Prefab } from './pveMAwarItem1Prefab';
import floor from './quarryFloor.layout';

/**
 * Shared by the small bold texts; spread into their options, it keeps them alike.
 */
const second = { size: 17, weight: 600 } as const;

export default widget(pveMAwarItem1Prefab, 360, 532, [
  panel(whole),
  box('_head', { left: 20, right: 20, top: 16, height: 66 }, [
    text('_labName', { left: 0, right: 0, top: 0, size: 30, bold: true }),
    text('_labDesc', { left: 0, right: 0, bottom: 0, size: 18, color: color.dim }),
  ]),
  fill('_weakness', color.ink, { left: 1, right: 1, top: 88, height: 62, opacity: 200 }, [
    picture('_camp', '', { left: 18, width: 38, height: 38 }),
    text('_labWeak', { left: 68, right: 16, top: 7, size: 19, bold: true }),
    text('_labBonus', { left: 68, right: 16, bottom: 7, ...second, color: color.synced }),
  ]),
  text('floor', { key: 'sorties_floor', left: 20, top: 160, size: 17, color: color.dim }),
  list('_floors', { left: 14, right: 14, top: 186, height: 70, cell: floor, gap: 6, horizontal: true }),
  text('drops', { key: '4_MA4', left: 20, top: 268, size: 17, color: color.dim }),
  rewards('_drops', { left: 20, top: 294, size: 58, gap: 7, most: 5 }),
  text('_labHint', { left: 20, right: 20, top: 362, height: 48, size: 17, flow: 'fit', color: '#b9c8d4' }),
  button('_btnSweep', '4_wish100', { left: 14, bottom: 16, width: 116, height: 84, size: 21, second: '_labSweep' }),
  amberButton('_btnHunt', '3_pveVirtualDrill1', {
    ...{ right: 14, bottom: 16, width: 208, height: 84 },
    ...{ size: 30, second: '_labLeft' },
  }),
]);
