import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { SpaceTimeChapter } from './pveSpaceTimeHelper';
import starBox from './pveStarRewardItemPrefab';
import { boxStars, starsOfChapter } from './riftRules';

/** How far the stars of an area reach, and which boxes they open. */
export class pveStarRewardLayerPrefab extends DataThor<SpaceTimeChapter> {
  protected override show({ chapter_id: chapter, star }: SpaceTimeChapter): void {
    const { _bar, _boxes } = this.$ui;
    _bar.$ProgressBar.progress = star / starsOfChapter;
    fillRows(
      _boxes,
      starBox,
      boxStars.map((stars) => ({ chapter, stars })),
    );
    boxStars.forEach((stars, index) => {
      _boxes.children[index].x = (stars / starsOfChapter - 0.5) * _boxes.width;
    });
  }
}

/** The stars of an area, and its boxes at a third of the way each. */
export const starTrack = (width: number): Piece =>
  widget(pveStarRewardLayerPrefab, width, 128, [
    progressBar('_bar', { left: 0, width, bottom: 31, height: 10, tint: color.amber, ground: color.line }),
    box('_boxes', { width, height: 124, bottom: 0 }),
  ]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveStarRewardLayerPrefab: pveStarRewardLayerPrefab;
  }
}
