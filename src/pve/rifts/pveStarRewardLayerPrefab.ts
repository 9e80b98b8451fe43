import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { SpaceTimeChapter } from './pveSpaceTimeHelper';
import starBox from './pveStarRewardItemPrefab.layout';
import { boxStars, starsOfChapter } from './riftRules';

/** How far the stars of an area reach, and which boxes they open. */
export class pveStarRewardLayerPrefab extends DataThor<SpaceTimeChapter> {
  static override readonly className: string = 'pveStarRewardLayerPrefab';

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

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveStarRewardLayerPrefab: pveStarRewardLayerPrefab;
  }
}
