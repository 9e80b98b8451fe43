/*
 * Lays out the popup that explains the blessing and shows its progress as text and bar.
 */
import { popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { buildBlessLayerPrefab } from './buildBlessLayerPrefab';

/**
 * Shared by the texts below. It is spread first, so that what a text sets afterwards wins, as
 * `rule` does with its colour.
 */
const value = { left: 0, right: 0, size: 19, color: color.dim };

export default screen(buildBlessLayerPrefab, [
  popup('ui_blessing', { width: 560, height: 300 }, [
    text('rule', { key: '4_wish53', ...value, top: 0, height: 78, flow: 'fit', valign: 'top', color: color.text }),
    text('_day', { ...value, top: 92 }),
    text('_leftTime', { ...value, top: 122 }),
    text('_persent', { ...value, bottom: 18, bold: true, align: 'right', color: color.amber }),
    progressBar('_progressBar', { left: 0, bottom: 0, width: 512, height: 10, tint: color.amber }),
  ]),
]);
