/*
 * Lists the three conditions of a rift level and stamps a star on those that the battle has met.
 * show() reads the condition ids from the level's row and compares them with dunMap, which sets
 * the text colour and decides whether showStar() animates the star.
 */
import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { panel } from '../../../foundation/layout/controls';
import { type Piece, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { blockWidth } from '../EndScreen';

interface RiftStars {
  chapterId: number;
  lev: number;
  /** The conditions that the battle has met. */
  dunMap?: number[];
}

const slots = [1, 2, 3] as const;
const colors = { missed: '#959595', met: '#b9df1b' };
/**
 * Seconds between the stars, equal to the length of one star's animation, so each starts as the
 * one before it lands.
 */
const beat = 0.25;

/** Which stars of a rift the battle has earned. */
export class pveSTEndPrefab extends DataThor<RiftStars> {
  protected override show({ chapterId, lev, dunMap = [] }: RiftStars): void {
    const { Config } = AppMain.Invoke;
    // A level without a row gives an empty list, and then each slot has an empty text and no star.
    const conditions = Config.getRowAttrByKey2('fb_cracks_lev', 'chapter_id', chapterId, 'lev', lev, 'cond_info') ?? [];
    for (const slot of slots) {
      const condition = conditions[slot - 1];
      // dunMap holds condition ids, not slot numbers, so its order doesn't matter.
      const isMet = dunMap.includes(condition);
      const text = condition ? Config.getRowAttr('fb_cracks_condition', 'id', condition, 'desc') : '';
      this.$ui[`_labCondition${slot}`].$i18nLabel.init(text ?? '');
      this.$ui[`_labCondition${slot}`].$Label.color = isMet ? colors.met : colors.missed;
      // The wait goes by slot, 0.25, 0.5 and 0.75 seconds, so a missed condition leaves a pause in
      // its place.
      this.showStar(this.$ui[`_imgStar${slot}`], isMet, slot * beat);
    }
  }

  private showStar(star: Node, isMet: boolean, wait: number): void {
    // Each star is first made large and invisible, also when the block is shown again. A missed
    // one simply stays invisible.
    Object.assign(star, { scale: 2.2, opacity: 0 });
    if (isMet) tween(star).delay(wait).to(0.25, { scale: 1, opacity: 255 }, 'cubicIn').start();
  }
}

const lineHeight = 50;
const edge = 14;

/** A condition with its star, in the order of the level. */
const line = (slot: number): Piece[] => [
  picture(`_imgStar${slot}`, '$bundleRes/public/preload/star1/da', {
    left: 24,
    top: edge + slot * lineHeight - 42,
    width: 34,
    height: 34,
  }),
  text(`_labCondition${slot}`, { left: 74, right: 24, top: edge + slot * lineHeight - 38, size: 20, weight: 600 }),
];

/**
 * The slots here must be the same three that show() goes through, since it finds the nodes by
 * their numbered names.
 */
export default widget(pveSTEndPrefab, blockWidth, 3 * lineHeight + 2 * edge, [
  panel(whole),
  ...[1, 2, 3].flatMap((slot) => line(slot)),
]);
