import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { Thor } from '../../../foundation/ui/Thor';
import { CtrlSpr } from '../../../foundation/widgets/CtrlSpr';
import { ShakeNode } from '../../../foundation/widgets/ShakeNode';
import { TVRPageViewIndicator } from '../../../foundation/widgets/TVRPageViewIndicator';
import type { itemIconPrefab } from '../../../home/items/itemIconPrefab';

const secondsAPage = 4;

/** Pictures that turn, fade, shake and change, a banner without an end, and a row of items. */
export class picturesSheet extends Thor {
  static override readonly className: string = 'picturesSheet';

  override start(): void {
    const { _banner, _dots, _items } = this.$ui;
    const dots = _dots.getComponent(TVRPageViewIndicator)!;
    const loop = _banner.$ScrollViewLoop;
    dots.setPages(loop.content.children.length);
    loop.selectEvents.push((page) => {
      dots.current = page;
    });
    loop.startLoop();
    this.schedule(() => loop.scrollToRight(), secondsAPage);
    const ids: number[] = [];
    AppMain.Invoke.Config.forEachTable('item', (row) => void ids.push(row.getValFromColName('id')));
    _items.$ScrollViewE.setScrollview(
      () => ids.length,
      null,
      (index, list) => {
        const cell = list.dequeueCell() ?? list.newCell();
        const icon = cell?.getComponentsInChildren<itemIconPrefab>('itemIconPrefab')[0];
        icon?.setData({
          id: ids[index],
          num: ((index + 1) * 37) % 1500,
          isClickShowInfo: true,
          isAllowPreventSwallow: true,
        });
        return cell;
      },
      this,
    );
  }

  _onFlipTouchEnd(): void {
    const { $SpriteFlip } = this.$ui._flip;
    tween($SpriteFlip).to(0.2, { rotationY: 90 }, 'sineIn').to(0.2, { rotationY: 0 }, 'sineOut').start();
  }

  _onSwitchTouchEnd(): void {
    const pictures = this.$ui._switch.getComponent(CtrlSpr)!;
    pictures.index = (pictures.index + 1) % pictures.pictures.length;
  }

  _onShakeTouchEnd(): void {
    this.$ui._shake.getComponent(ShakeNode)!.shake(0.5);
  }
}
