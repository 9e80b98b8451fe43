/*
 * Draws one rung of the ladder and passes taps on. The owner hands in a ShownRung, and show
 * derives frame, colours, size and arrow from its flags; nothing about the choice is kept here. A
 * tap on the rung calls the owner's choose, a tap on the head opens the player's card. If the
 * player has moved up, the place is counted from the old number to the new one.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressFrame,
  framed,
  has,
  type Piece,
  picture,
  placed,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import head from '../../home/items/heads/headPrefab';
import { openPlayerCard } from '../../home/items/heads/openPlayerCard';
import type { Rung } from '../../net/protocol';

/**
 * The owner decides who is chosen: choose only reports the tap, and the rung looks different once
 * it is shown with a new isChosen.
 */
interface ShownRung {
  rung: Rung;
  isOwn: boolean;
  isChosen: boolean;
  /** The place that the player has left behind since the last look. */
  climbedFrom?: number;
  choose(): void;
}

/** The chosen one stands out of the ladder. */
const larger = 1.09;
/**
 * Length of the count alone; the 0.3 seconds of delay in climb come on top, about 1.1 in all.
 */
const climbSeconds = 0.8;

/** Somebody's place, or the player's own. */
export class pvpQualifyingItem extends DataThor<ShownRung> {
  /**
   * Own goes before chosen in frame and colour, while size and arrow follow isChosen alone. A
   * chosen rung of 368 by 66 grows to about 401 by 72, so it reaches beyond its cell. The climb
   * plays on every show that has climbedFrom set, so the owner should pass it only once per climb.
   */
  protected override show({ rung, isOwn, isChosen, climbedFrom }: ShownRung): void {
    const { _ground, _labRank, _head, _labName, _labPower, _arrow } = this.$ui;
    dressFrame(_ground, isOwn ? 'ui/panelOn' : isChosen ? 'ui/panelAmber' : 'ui/panel');
    _labRank.$Label.string = rung.rank;
    _labRank.$Label.color = isOwn ? color.cyan : isChosen ? color.amber : '#a9b8c6';
    _head.$headPrefab.setData({ ...rung, isClickShowInfo: false });
    if (isOwn) _labName.$i18nLabel.init('arena_you', [rung.nickname]);
    else _labName.$i18nLabel.showPlain(rung.nickname);
    _labPower.$Label.string = CoinTool.overLength(rung.combat);
    _arrow.active = isChosen;
    tween(this.node)
      .to(0.1, { scale: isChosen ? larger : 1 }, 'cubicOut')
      .start();
    if (climbedFrom) this.climb(climbedFrom, rung.rank);
  }

  /** Place by place, past all the others. */
  private climb(from: number, to: number): void {
    // The tween runs on a plain object, and write copies its rounded value to the label. The first
    // write is needed because show has already put the new place there: from 40 to 25, the label
    // reads 40 during the delay and then counts down to 25.
    const label = this.$ui._labRank.$Label;
    const way = { rank: from };
    const write = () => Object.assign(label, { string: String(Math.round(way.rank)) });
    write();
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    tween(way).bind(this.node).delay(0.3).to(climbSeconds, { rank: to }, 'cubicOut', write).start();
  }

  /**
   * The player's own rung cannot be chosen. Without data the condition holds too, but the second
   * ?. then does nothing.
   */
  _onTouchEnd(): void {
    if (!this.data?.isOwn) this.data?.choose();
  }

  /**
   * The head is given isClickShowInfo: false, and the card is opened here instead, with the scene
   * of the qualifying matches.
   */
  _onBtnHeadTouchEnd(): void {
    if (this.data) openPlayerCard({ userId: this.data.rung.userId, scene: BATTLE_SCENE.PVP_QUALIFYING });
  }
}

/**
 * The columns depend on one another: the place ends at 84, the head covers 92 to 146, and the
 * texts begin at 158 and leave 40 at the right for the arrow.
 */
export const rungSize = { width: 368, height: 66 };

/** A place of the ladder, and who holds it. */
export const rung: Piece = widget(
  pvpQualifyingItem,
  rungSize.width,
  rungSize.height,
  [
    framed('_ground', 'ui/panel', whole),
    text('_labRank', { left: 8, width: 76, size: 32, bold: true, align: 'center' }),
    box('_btnHead', { left: 92, width: 54, height: 54, with: has(Button) }, [
      placed('_head', head, { width: 54, height: 54 }),
    ]),
    text('_labName', { left: 158, right: 40, top: 10, size: 20, bold: true }),
    text('_labPower', { left: 158, right: 40, top: 36, size: 17, weight: 600, color: color.dim }),
    picture('_arrow', 'ui/icon/right', { right: 10, width: 28, height: 28, color: color.amber }),
  ],
  { with: has(Button) },
);
