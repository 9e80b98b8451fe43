/*
 * Lays out the card of one reform slot, with a separate box for each of its states: waiting,
 * sealed, open and carrying. All four start inactive and fill the same area, so torvikReformItem
 * has to switch on the one that applies.
 */
import { Reminder } from '../../data/Reminder';
import { amberButton, iconButton, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, placed, richText, row, text, whole, widget } from '../../foundation/layout/pieces';
import torvikReformHeroItem from './torvikReformHeroItem.layout';
import { torvikReformItem } from './torvikReformItem';

/**
 * The Reminder sits on the outer frame because torvikReformItem refreshes it through
 * _img_grayLock. In the sealed box the material tile runs from 16 to 100, so hint and button start
 * at 116, with a gap of 16. In the carried box the level ends at 376, clear of the swap button,
 * which starts at 452 - 12 - 44 = 396.
 */
export default widget(torvikReformItem, 452, 152, [
  framed('_img_grayLock', 'ui/panel', { ...whole, blocks: true, with: has(Reminder) }, [
    text('_title', { size: 18, weight: 600, left: 16, top: 10, width: 300, color: color.dim }),
    box('_waiting', { ...whole, active: false }, [
      picture('lock', 'ui/lock', { left: 34, centerY: -10, width: 44, height: 44 }),
      richText('_waitingFor', { size: 19, left: 106, right: 16, centerY: -10 }),
    ]),
    box('_sealed', { ...whole, active: false }, [
      placed('_material', torvikReformHeroItem, { left: 16, top: 38 }),
      text('_hint', { size: 17, left: 116, right: 16, top: 40, height: 44, flow: 'fit', align: 'left' }),
      amberButton('_btn_unLock', '6_reform_10039', { left: 116, bottom: 12, width: 200, height: 46 }),
    ]),
    row('_img_add', { ...whole, gap: 14, justify: 'center', active: false }, [
      picture('icon', 'ui/icon/plus', { width: 40, height: 40, color: color.cyan }),
      text('_txt_addSkill', { key: '6_reform_10015', size: 21, weight: 600, color: color.cyan }),
    ]),
    box('_carried', { ...whole, active: false }, [
      picture('_icon', '', { left: 18, top: 44, width: 76, height: 76 }),
      text('_name', { size: 21, weight: 600, left: 110, top: 40, width: 190 }),
      text('_level', { size: 19, weight: 600, left: 306, top: 41, width: 70 }),
      text('_desc', {
        size: 17,
        left: 110,
        right: 16,
        top: 70,
        height: 72,
        flow: 'fit',
        align: 'left',
        valign: 'top',
        color: color.dim,
      }),
      iconButton('_btn_refresh', 'ui/icon/swap', { right: 12, top: 10, width: 44, size: 22 }),
    ]),
    redDot(),
  ]),
]);
