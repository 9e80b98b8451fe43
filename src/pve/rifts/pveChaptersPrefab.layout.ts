import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, type Piece, whole, widget } from '../../foundation/layout/pieces';
import { pveChaptersPrefab } from './pveChaptersPrefab';
import card from './pveLevelPrefab.layout';

/** The areas side by side, over the map of one of them. */
export const chapters: Piece = widget(pveChaptersPrefab, 1280, 656, [
  box('_inside', { ...whole, active: false }, [
    fill('_shade', color.ink, { ...whole, opacity: 190, blocks: true }),
    list('_areas', { left: 75, right: 16, top: 20, height: 560, cell: card, gap: 16, horizontal: true }),
  ]),
]);
