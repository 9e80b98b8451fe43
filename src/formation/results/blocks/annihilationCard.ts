/*
 * Turns a card over and shows the reward under it. A tap doesn't open the card itself: it calls
 * turn on the data the owner has set, and the owner later calls open with what was found. Besides
 * the state of the single card, the class keeps a static count of flips that the result screen
 * reads before it lets the player go.
 */
import { tween } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { box, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { CoinTool } from '../../../foundation/tools/CoinTool';
import { DataThor } from '../../../foundation/ui/DataThor';
import itemIcon from '../../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../../net/protocol';

interface Place {
  /** Asks for what lies there. */
  turn(): void;
}

const halfTurn = 0.15;
const hop = 12;
const dim = 130;

/** One of the tags under which the goods of an annihilation lie. */
export class annihilationCard extends DataThor<Place> {
  private static openCount = 0;

  private isOpen = false;

  /** How many flips of the current result are made: on weekends one may turn two cards. */
  static getOpenCount(): number {
    return annihilationCard.openCount;
  }

  /**
   * The count outlives the cards, being static, so annihilationWin sets it to 0 for a new result
   * and updates it after an answer.
   */
  static setOpenCount(flips: number): void {
    annihilationCard.openCount = flips;
  }

  protected override show(): void {
    this.isOpen = false;
    this.$ui._back.active = true;
    this.$ui._face.active = false;
  }

  _onBodyTouchEnd(): void {
    if (!this.isOpen) this.data?.turn();
  }

  /** What the player gets, or what else lay there. */
  open(reward: ItemEntry, isWon: boolean): void {
    // The first call decides: a card the player won isn't dimmed when the remaining ones are
    // opened later.
    if (this.isOpen) return;
    this.isOpen = true;
    const { _body, _back, _face, _icon, _labCount, _light } = this.$ui;
    const { AudioMgr, Loader } = AppMain.Invoke;
    AudioMgr.playSound('cardTurn');
    _icon.$itemIconPrefab.setData({ id: reward.id, isPlayColorEffect: isWon });
    _labCount.$Label.string = `x${CoinTool.overLength(reward.num)}`;
    _face.opacity = isWon ? 255 : dim;
    if (!isWon) Loader.loadSpriteFrame('ui/sorties/tagMissed', _face.$Sprite);
    const turnFace = () => {
      _back.active = false;
      _face.active = true;
      if (!isWon) return;
      tween(_light).to(0.1, { opacity: 220 }).to(0.6, { opacity: 0 }, 'sineOut').start();
      // Up 12 and down 12 again, so the icon ends where it began.
      tween(_icon).by(0.12, { y: hop }, 'sineOut').by(0.12, { y: -hop }, 'sineIn').start();
    };
    // At scaleX 0 the card is seen edge on, and there the face replaces the back without a visible
    // jump. With 0.15 seconds for a half, the whole turn takes 0.3.
    tween(_body).to(halfTurn, { scaleX: 0 }, 'sineIn').call(turnFace).to(halfTurn, { scaleX: 1 }, 'sineOut').start();
  }
}

export const [cardWidth, cardHeight] = [152, 172];

export default widget(annihilationCard, cardWidth, cardHeight, [
  picture('_light', 'ui/glow', { width: 260, height: 300, color: color.amber, opacity: 0 }),
  box('_body', { ...whole, with: has(Button) }, [
    picture('_back', 'ui/sorties/tag', whole),
    picture('_face', 'ui/sorties/tagTurned', { ...whole, active: false }, [
      placed('_icon', itemIcon, { centerY: -6, width: 92, height: 92 }),
      text('_labCount', { left: 6, right: 6, bottom: 6, size: 20, bold: true, align: 'center', color: '#ffe9a8' }),
    ]),
  ]),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    annihilationCard: annihilationCard;
  }
}
