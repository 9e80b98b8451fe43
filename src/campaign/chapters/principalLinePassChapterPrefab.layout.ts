/*
 * Lays out the screen for the end of a chapter: a cover, the seal twice and a column of two texts,
 * which principalLinePassChapterPrefab animates.
 */
import { cover } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, picture, screen, text } from '../../foundation/layout/pieces';
import { principalLinePassChapterPrefab } from './principalLinePassChapterPrefab';

const seal = 'mainScene/img/principalLinePrefab/img_chapterSeal';
/**
 * Shared by _img_shadow and _img_stamp, so that the shadow spreads from exactly where the stamp
 * lands.
 */
const stamp = { centerY: 70, width: 240, height: 240 };

export default screen(principalLinePassChapterPrefab, [
  cover,
  picture('_img_shadow', seal, stamp),
  picture('_img_stamp', seal, stamp),
  column('_texts', { centerY: -130, width: 900, height: 90, gap: 6 }, [
    text('_txt_title', { width: 900, size: 22, weight: 600, align: 'center', color: color.amber }),
    text('_txt_name', { width: 900, size: 38, bold: true, align: 'center' }),
  ]),
]);
