/*
 * Slides a list of areas in over the map and out again, with a shade that dims the map meanwhile.
 * open() and fold() move the same two parts, so each stops what the other has begun. A touch on
 * the shade just emits 'fold' on the node, and it is up to a listener there to call fold().
 */
import { tween, tweens } from '../../engine/time/Tween';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, type Piece, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import card from './pveLevelPrefab';
import type { SpaceTimeChapter } from './pveSpaceTimeHelper';

const seconds = 0.15;

/** The list of areas: it slides in over the map. */
export class pveChaptersPrefab extends Thor {
  setData(chapters: SpaceTimeChapter[]): void {
    this.$ui._areas.$ScrollViewE.initScrollview(chapters, 'pveLevelPrefab');
  }

  setScrollviewIndex(index: number): void {
    this.$ui._areas.$ScrollViewE.scrollToIndex(index);
  }

  open(): void {
    const { _areas, _shade, _inside } = this.$ui;
    _inside.active = true;
    // A fold still under way would otherwise run to its end and hide _inside after it has been
    // opened again.
    for (const part of [_areas, _shade]) tweens.stop(part);
    // fold() leaves the list one width to the left. Aligning brings it back to its place in the
    // layout, so the x read next is the right goal; without this, each opening would end further
    // left than the last.
    _areas.$Widget.align();
    const { x } = _areas;
    tween(_areas)
      .set({ x: x - this.node.width, opacity: 100 })
      .to(seconds, { x, opacity: 255 }, 'cubicOut')
      .start();
    // 190 is also the opacity given to the shade in the layout below; the two belong together.
    tween(_shade).set({ opacity: 0 }).to(seconds, { opacity: 190 }).start();
  }

  fold(): void {
    const { _areas, _shade, _inside } = this.$ui;
    for (const part of [_areas, _shade]) tweens.stop(part);
    tween(_areas)
      .by(seconds, { x: -this.node.width })
      .call(() => {
        // Waits for the slide to end, since hiding the parts at once would cut it off. The shade
        // that blocks touches goes with them.
        _inside.active = false;
      })
      .start();
    tween(_shade).to(seconds, { opacity: 0 }).start();
  }

  _onShadeTouchEnd(): void {
    this.node.emit('fold');
  }
}

/** The areas side by side, over the map of one of them. */
export const chapters: Piece = widget(pveChaptersPrefab, 1280, 656, [
  box('_inside', { ...whole, active: false }, [
    fill('_shade', color.ink, { ...whole, opacity: 190, blocks: true }),
    list('_areas', { left: 16, right: 16, top: 20, height: 560, safe: true, cell: card, gap: 16, horizontal: true }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveChaptersPrefab: pveChaptersPrefab;
  }
}
