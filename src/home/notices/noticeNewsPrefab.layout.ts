/*
 * Builds a strip, 580 by 34, whose clipped window is inset by 20 at both sides, so the moving row
 * is cut off there. The row's anchorX of 0 makes its x the left edge, which the positions in
 * noticeNewsPrefab count on.
 */
import { color } from '../../foundation/layout/look';
import { box, clipped, framed, richText, row, text, whole, widget } from '../../foundation/layout/pieces';
import { noticeNewsPrefab } from './noticeNewsPrefab';

export default widget(noticeNewsPrefab, 580, 34, [
  framed('_imgHouseLight', 'ui/toast', { ...whole, active: false }),
  clipped('window', { left: 20, right: 20, top: 0, bottom: 0 }, [
    row('_lableLayer', { anchorX: 0, height: 30, gap: 14, fit: true }, [
      richText('_text', { size: 18, active: false }),
      box('_text1', { width: 110, height: 30, active: false }, [
        text('link', { key: '7_notice2', size: 17, weight: 600, color: color.cyan, left: 0, right: 0, align: 'left' }),
      ]),
    ]),
  ]),
]);
