/*
 * Shows the two opponents of a fight and, where the fight was for points, what it did to them.
 * `show` treats both players alike through `showPlayer`, which finds the pieces by the player's
 * number. The layout further down has to keep to these names, since it is what creates the pieces.
 */
import { showCaptain } from '../../../battle/showCaptain';
import { inThousands } from '../../../engine/text/inThousands';
import { panel } from '../../../foundation/layout/controls';
import { figure } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { column, type Piece, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import head, { type HeadOptions } from '../../../home/items/heads/headPrefab';
import { blockWidth } from '../EndScreen';

interface Opponent extends HeadOptions {
  nickname: string;
  /** Points race: the points after the battle, and what it changed. */
  integral?: number;
  /**
   * Left out, it counts as 0 and is shown as "+0".
   */
  modifyIntegral?: number;
}

export interface Opponents {
  userData1: Opponent;
  userData2: Opponent;
}

/** Who fought whom, and for how many points. */
export class twoPlayers extends DataThor<Opponents> {
  protected override show({ userData1, userData2 }: Opponents): void {
    this.showPlayer(1, userData1);
    this.showPlayer(2, userData2);
  }

  private showPlayer(number: 1 | 2, player: Opponent): void {
    const { flag, gender, headFrame, nickname, integral, modifyIntegral = 0 } = player;
    const [face, name] = [this.$ui[`_head${number}`], this.$ui[`_labName${number}`].$i18nLabel];
    face.$headPrefab.setData({ flag, gender, headFrame });
    // A player without a nickname gets no head, though the name label is still filled through
    // `showCaptain`.
    face.active = Boolean(nickname);
    showCaptain(name, nickname);
    // Compared with `undefined` on purpose: a player with 0 points still gets the row, while a
    // fight without points hides figure and change together.
    this.$ui[`_points${number}`].active = integral !== undefined;
    if (integral === undefined) return;
    const points = this.$ui[`_labPoints${number}`].$UpdateLabelValue;
    // The points before the battle come first, then the new ones: 1480 after a change of -20 goes
    // from 1500 to 1480.
    points.jumpTo(integral - modifyIntegral);
    points.value = integral;
    const change = this.$ui[`_labChange${number}`].$Label;
    change.string = modifyIntegral >= 0 ? `+${inThousands(modifyIntegral)}` : modifyIntegral;
    change.color = modifyIntegral >= 0 ? color.green : color.red;
  }
}

/** The two face each other: one from the left, the other from the right. */
const player = (number: 1 | 2): Piece[] => {
  // Serves both as the edge that positions are measured from and as the alignment of the texts, so
  // that each side mirrors the other.
  const near = number === 1 ? 'left' : 'right';
  const change = text(`_labChange${number}`, { width: 70, size: 22, bold: true, align: near });
  const points = figure(`_labPoints${number}`, { width: 80, size: 30, align: near });
  return [
    placed(`_head${number}`, head, { [near]: 20, width: 84, height: 84 }),
    column(`player${number}`, { [near]: 120, width: 190, height: 84, gap: 6, justify: 'center' }, [
      text(`_labName${number}`, { width: 190, size: 22, weight: 600, align: near }),
      row(
        `_points${number}`,
        { width: 190, height: 38, gap: 12, justify: number === 1 ? 'start' : 'end' },
        number === 1 ? [points, change] : [change, points],
      ),
    ]),
  ];
};

export default widget(twoPlayers, blockWidth, 124, [
  panel(whole),
  ...player(1),
  ...player(2),
  text('versus', { text: 'VS', size: 26, bold: true, color: color.dim }),
]);

/**
 * Merges the component into the shared interface for the type checker; it does nothing at run
 * time.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    twoPlayers: twoPlayers;
  }
}
