/*
 * Lays out the announcement of new features: a cover, and on it a full-width band with a title, a
 * row for the features and a hint.
 */
import { cover } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, row, screen, text } from '../../foundation/layout/pieces';
import { unlockPrefab } from './unlockPrefab';

/**
 * The cover comes first so that the band lies above it. `_features` starts without children, and
 * its height of 130 matches that of an `unlockItem`.
 */
export default screen(unlockPrefab, [
  cover,
  framed('_band', 'ui/band', { left: 0, right: 0, height: 240, centerY: 20 }, [
    framed('title', 'ui/bandTitle', { top: -20, width: 340, height: 40 }, [
      text('label', {
        key: 'ui_newFeature',
        left: 36,
        right: 36,
        size: 25,
        bold: true,
        color: color.onAmber,
        align: 'center',
      }),
    ]),
    row('_features', { left: 40, right: 40, top: 44, height: 130, gap: 24, justify: 'center' }),
    text('hint', { key: 'ui_tapToClose', size: 16, bottom: 18, color: color.dim }),
  ]),
]);
