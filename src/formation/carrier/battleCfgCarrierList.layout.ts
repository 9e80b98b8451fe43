/*
 * Lays out the tech tab: the list of techs above, and at the bottom the settings for releasing
 * skills, with the skill order and two rules in one toggle group. battleCfgCarrierList reaches the
 * nodes by their underscored names, hides the settings while the team has no tech and sets the
 * list's place anew each time.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { addToggle, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, placed, screen, text, whole } from '../../foundation/layout/pieces';
import { battleCfgCarrierList } from './battleCfgCarrierList';
import battleCfgCarrierTech from './battleCfgCarrierTech.layout';
import skillOrder from './skillOrder.layout';

/**
 * One rule as a box to tap. The `off` and `on` frames both fill it and differ in ground and state
 * word, while title and words lie over them once. With a width of 296 the box at 226 ends at 522,
 * which leaves 8 before the one at 530.
 */
const rule = (name: string, title: string, words: string, left: number): Piece =>
  box(name, { left, top: 0, bottom: 0, width: 296, with: addToggle }, [
    framed('off', 'ui/panel', whole, [
      text('state', { key: '3_battleCfgCarrier14', size: 16, right: 12, top: 8, width: 70, color: color.dim }),
    ]),
    framed('on', 'ui/panelOn', whole, [
      text('state', { key: '3_battleCfgCarrier13', size: 16, right: 12, top: 8, width: 70, color: color.cyan }),
    ]),
    text('title', { key: title, size: 18, bold: true, left: 12, top: 7, width: 196 }),
    text('words', {
      ...{ key: words, size: 16, left: 12, right: 12, top: 34, height: 82 },
      ...{ flow: 'fit', valign: 'top', color: color.dim },
    }),
  ]);

export default screen(battleCfgCarrierList, [
  list('_list', { left: 0, right: 0, top: 0, height: 376, cell: battleCfgCarrierTech, gap: 8, stretch: true }),
  box('_settings', { left: 0, right: 0, bottom: 0, height: 126, with: has(ToggleGroup) }, [
    text('title', { key: '3_battleCfgCarrier21', size: 18, bold: true, left: 0, top: 0, width: 200 }),
    text('hint', {
      ...{ key: '3_battleCfgCarrier6', size: 16, left: 0, top: 25, width: 206, height: 40 },
      ...{ flow: 'fit', valign: 'top', color: color.dim },
    }),
    placed('_order', skillOrder, { left: 0, bottom: 0 }),
    rule('_ruleReady', '3_battleCfgCarrier11', '3_battleCfgCarrier12', 226),
    rule('_ruleOrder', '3_battleCfgCarrier9', '3_battleCfgCarrier10', 530),
  ]),
]);
