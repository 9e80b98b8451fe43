/*
 * Draws one cell of the bag: the frame by quality, the icon, who wears the thing, its lock, and
 * for fragments a bar of pieces with a dot once there are enough. Whether the cell is chosen is
 * kept apart from its data, so either can change without the other. A tap hands the entry to
 * `onTap`, which the owner of the cell may replace.
 */
import type { BagEntry } from '../../data/bag/BagManager';
import { UseType } from '../../data/bag/itemKinds';
import { inThousands } from '../../engine/text/inThousands';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { redDot, showDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, placed, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../items/itemIconPrefab';
import { piecesBar } from './piecesBar';
import { costOfUse } from './UseDialog';
import { openBagEntry } from './useDialogs';

const bigFrame = '$bundleRes/public/preload/common_frame/item_big_';
/** What a chosen cell shows shrinks, so that the lit ground beneath frames it. */
export const chosenScale = 0.9;

/** A thing in the bag's grid. */
export class bagItem extends DataThor<BagEntry> {
  /** What a tap does; by itself the cell opens the thing. */
  onTap: (entry: BagEntry) => void = openBagEntry;

  /**
   * Narrows the type only; a real field here could overwrite the one of the base class.
   */
  declare data: BagEntry | null;

  private isChosen = false;

  setChosen(isChosen: boolean, seconds = 0): void {
    if (isChosen === this.isChosen) return;
    this.isChosen = isChosen;
    const { _face, _chosen } = this.$ui;
    // Before the nodes are there the choice is only remembered, and start applies it.
    if (!_face) return;
    _chosen.active = isChosen;
    // A shrink or growth still running would go on changing the scale against the new one.
    tweens.stop(_face);
    const scale = isChosen ? chosenScale : 1;
    // Without a time the scale jumps to its end at once.
    if (seconds) tween(_face).to(seconds, { scale }, 'sineOut').start();
    else _face.scale = scale;
  }

  override start(): void {
    this.$ui._face.scale = this.isChosen ? chosenScale : 1;
    this.$ui._chosen.active = this.isChosen;
    super.start();
  }

  protected override show({ id, idAlias, num, toHeroIdAlias, lock }: BagEntry): void {
    const { Bag, heroData, Loader } = AppMain.Invoke;
    const { _frame, _icon, _lock, _pieces, _wearer, _worn } = this.$ui;
    Loader.loadSpriteFrame(bigFrame + Bag.GetColorById(id), _frame.$Sprite);
    const isFragment = Bag.GetUseTypeById(id) === UseType.unitFragment;
    // Fragments show their count on the bar below, so the icon gets none.
    _icon.$itemIconPrefab.setData({ id, idAlias, num: isFragment ? undefined : num });
    const wearer = heroData.getMap(true)[toHeroIdAlias ?? ''];
    // The marks are switched both ways, so that a cell given another entry doesn't keep those of
    // the last.
    _worn.active = Boolean(wearer);
    if (wearer) Loader.loadSpriteFrame(`$bundleRes/public/heroHead/${wearer.id}`, _wearer.$Sprite);
    _lock.active = Boolean(lock);
    const owned = num ?? 0;
    // At least one piece for a fragment without a cost of its own, as costOfUse falls back to 1.
    const needed = isFragment ? costOfUse(id) : 0;
    showDot(this.node, isFragment && owned >= needed);
    _pieces.active = isFragment;
    // Past this point `needed` isn't zero, so the division holds: 15 pieces of 30 fill half the
    // bar.
    if (!isFragment) return;
    this.$ui._piecesBar.$ProgressBar.progress = owned / needed;
    this.$ui._labPieces.$Label.string = `${inThousands(owned)}/${inThousands(needed)}`;
  }

  _onTouchEnd(): void {
    if (this.data) this.onTap(this.data);
  }
}

/**
 * The wearer's picture and the lock belong to `_face` and shrink with it; the red dot stays
 * outside and keeps its size and corner.
 */
export default widget(
  bagItem,
  100,
  100,
  [
    picture('_frame', '', { width: 100, height: 100 }),
    framed('_chosen', 'ui/cellOn', { width: 100, height: 100, active: false }),
    box('_face', { width: 100, height: 100 }, [
      placed('_icon', itemIcon),
      piecesBar,
      fill('_worn', color.ink, { right: 3, bottom: 19, width: 36, height: 36, active: false }, [
        picture('_wearer', '', { width: 34, height: 34 }),
      ]),
      picture('_lock', 'ui/lock', { left: 7, bottom: 22, width: 18, height: 20, active: false }),
    ]),
    redDot({ right: 0, top: 0 }),
  ],
  { with: has(Button) },
);
