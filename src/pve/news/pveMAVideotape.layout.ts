/*
 * Lays out a row of 440 by 132 for one record: a head on the left, texts beside it and a play
 * button on the right. It holds no behaviour, so pveMAVideotape fills the pieces by the names
 * given here.
 */
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, placed, text, whole, widget } from '../../foundation/layout/pieces';
import headPrefab from '../../home/items/headPrefab.layout';
import { pveMAVideotape } from './pveMAVideotape';

/**
 * The vacant label lies across the same row as the other pieces, so the class has to hide one or
 * the other.
 */
export default widget(pveMAVideotape, 440, 132, [
  framed('ground', 'ui/row', whole),
  placed('_head', headPrefab, { left: 16, width: 84, height: 84 }),
  text('_labName', { left: 116, right: 84, top: 18, size: 20, bold: true }),
  text('_labRounds', { left: 116, right: 84, top: 50, size: 18, color: color.cyan }),
  text('power', { key: '4_MA23', left: 116, top: 82, size: 17, color: color.dim }),
  text('_labPower', { right: 84, top: 82, width: 100, size: 18, weight: 600 }),
  iconButton('_btnPlay', 'ui/icon/play', { right: 14, width: 56, height: 56, ink: color.cyan }),
  text('_labVacant', { key: '3_rankReward2', size: 20, align: 'center', color: color.dim }),
]);
