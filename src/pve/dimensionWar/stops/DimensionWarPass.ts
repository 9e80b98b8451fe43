/*
 * Lays out the popup for a finished dimension war: a picture of the gate, three lines of text and
 * a button. The class adds nothing of its own.
 */
import { amberButton, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { screen, text } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { litPicture } from '../map/runLight';

/** Nothing is left beyond the gate until the map resets. */
export class DimensionWarPass extends Thor {}

/**
 * Common to the three texts; each adds its key, height and look.
 */
const line = { left: 10, right: 10, align: 'center' } as const;

/**
 * The gate's picture is chosen when the popup is built: difficulty 2 takes ui/dimension/gate_2,
 * difficulty 1 plain ui/dimension/gate.
 */
export default screen(DimensionWarPass, [
  popup('6_dimension_10001', { width: 620, height: 480 }, [
    litPicture('gate', 'gate', { top: -10, width: 230, height: 230 }),
    text('done', { ...line, key: '6_dimension_10002', top: 226, size: 24, bold: true }),
    text('met', { ...line, key: '6_dimension_10003', top: 264, size: 18, weight: 600, color: color.synced }),
    text('all', { ...line, key: '6_dimension_10004', top: 292, size: 18, color: color.dim }),
    amberButton('_btnCancel', '3_common2', { bottom: 0, width: 220, height: 54 }),
  ]),
]);
