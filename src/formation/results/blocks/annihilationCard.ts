import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { ItemEntry } from '../../../net/protocol';

interface Deck {
  /** The next reward; nothing when the player has had all of them. */
  draw: () => ItemEntry | undefined;
}

const halfTurn = 0.12;
const dim = 110;

/** One of the cards under which the rewards of an annihilation lie. Whichever is turned shows the next one. */
export class annihilationCard extends DataThor<Deck> {
  static override readonly className: string = 'annihilationCard';
  private static openCount = 0;

  private isOpen = false;

  /** How many cards of the current result are turned. */
  static getOpenCount(): number {
    return annihilationCard.openCount;
  }

  static layNewOnes(): void {
    annihilationCard.openCount = 0;
  }

  protected override show(): void {
    this.isOpen = false;
    this.$ui._back.active = true;
    this.$ui._face.active = false;
  }

  _onTouchTouchEnd(): void {
    this.turn();
  }

  turn(): void {
    const reward = this.isOpen ? undefined : this.data?.draw();
    if (reward) this.open(reward, true);
  }

  /** What else could have been there. */
  showOther(reward: ItemEntry): void {
    if (!this.isOpen) this.open(reward, false);
  }

  private open(reward: ItemEntry, isWon: boolean): void {
    const { _back, _face, _icon, _labName, _light } = this.$ui;
    const { AudioMgr, Bag } = AppMain.Invoke;
    this.isOpen = true;
    annihilationCard.openCount++;
    if (isWon) AudioMgr.playSound('receiveAward');
    _icon.$itemIconPrefab.setData({ ...reward, isClickShowInfo: false, isPlayColorEffect: isWon });
    _labName.$i18nLabel.init(Bag.GetNameById(reward.id));
    _labName.$Label.color = Bag.GetColorValueById(reward.id);
    _face.opacity = isWon ? 255 : dim;
    const turnFace = () => {
      _back.active = false;
      _face.active = true;
      if (isWon) tween<Node>(_light).to(0.1, { opacity: 220 }).to(0.6, { opacity: 0 }, 'sineOut').start();
    };
    tween(this.node)
      .to(halfTurn, { scaleX: 0 }, 'sineIn')
      .call(turnFace)
      .to(halfTurn, { scaleX: 1 }, 'sineOut')
      .start();
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    annihilationCard: annihilationCard;
  }
}
