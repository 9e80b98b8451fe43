import { NodeEvent } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { list } from '../../foundation/layout/controls';
import { placed, widget } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { ScrollViewE } from '../../foundation/widgets/lists/ScrollViewE';
import stage from './mainLineLargeChapterItem';
import chapter, { type SmallChapterEntry } from './mainLineSmallChapterItem';

const leastWidth = 204;

/** The chapters of the story, below the map; the prologue isn't among them. */
export class mainLineChapterPrefab extends Thor {
  private chapter = 0;

  override start(): void {
    const { _chapters } = this.$ui;
    _chapters.on(NodeEvent.sizeChanged, () => _chapters.$ScrollViewE.showWhole(this.chapter - 1, 0));
  }

  /** The place in the list of the chapter on the map, -1 for none. */
  getSmallChapterByIndex(): number {
    return this.chapter - 1;
  }

  /** Marks the chapter on the map; the one before it stays in view. */
  @isComponentValid
  showChapter(chapter: number): void {
    const isOther = chapter !== this.chapter;
    this.chapter = chapter;
    const entries = AppMain.Invoke.mainLineData.getSmallChapterConfig().map(({ cfg }): SmallChapterEntry => {
      const each = cfg.chapter;
      return { chapter: each, isShown: each === chapter };
    });
    const { _chapters, _stage } = this.$ui;
    _chapters.$ScrollViewE.initScrollview(entries, 'mainLineSmallChapterItem', wholeCell);
    _stage.$mainLineLargeChapterItem.setData(chapter);
    if (isOther) _chapters.$ScrollViewE.scrollToIndex(Math.max(0, chapter - 2), 0.2);
  }
}

/** As many cells as fit share the width, so that none is cut. */
const wholeCell = (_: number, { node, interval }: ScrollViewE) => {
  const fitting = Math.max(1, Math.floor((node.width + interval) / (leastWidth + interval)));
  return (node.width + interval) / fitting - interval;
};

export default widget(mainLineChapterPrefab, 720, 64, [
  placed('_stage', stage, { left: 0 }),
  list('_chapters', { left: 164, right: 0, top: 0, bottom: 0, horizontal: true, stretch: true, cell: chapter }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineChapterPrefab: mainLineChapterPrefab;
  }
}
