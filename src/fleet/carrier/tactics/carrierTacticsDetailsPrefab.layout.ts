/*
 * Lays out the popup for one effect: picture, name and present effect on top, the next effect
 * below. The heading and both texts of the next effect sit together in _next, so that
 * carrierTacticsDetailsPrefab can hide them at once by switching off that one box.
 */
import { popup } from '../../../foundation/layout/controls';
import { heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, framed, picture, screen, text } from '../../../foundation/layout/pieces';
import { carrierTacticsDetailsPrefab } from './carrierTacticsDetailsPrefab';

/**
 * Spread before top, this makes a piece span the full width of the popup's content.
 */
const line = { left: 0, right: 0 };

export default screen(
  carrierTacticsDetailsPrefab,
  [
    popup('6_carrier_10017', { width: 560, height: 340 }, [
      framed('plate', 'ui/well', { left: 0, top: 0, width: 84, height: 84 }, [
        picture('_icon', '', { width: 52, height: 52 }),
      ]),
      text('_name', { size: 24, bold: true, left: 102, right: 0, top: 6 }),
      text('kind', { key: '1_carrier_10024', size: 17, color: color.dim, left: 102, right: 0, top: 46 }),
      text('_effect', { size: 22, weight: 600, color: color.cyan, ...line, top: 102 }),
      box('_next', { ...line, top: 146, height: 90 }, [
        heading('1_tactics_10025', { ...line, top: 0 }),
        text('_nextEffect', { size: 20, left: 0, width: 320, top: 28 }),
        text('_nextLevel', { size: 17, color: color.amber, right: 0, width: 180, top: 30 }),
      ]),
    ]),
  ],
  { blocks: true },
);
