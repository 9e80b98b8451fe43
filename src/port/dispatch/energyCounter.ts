/*
 * Shows the dispatch energy as an icon, a count and a bar, and opens the item's details when the
 * icon is touched. `start` loads the icon and draws once. After that nothing here listens or
 * ticks, so a screen that holds the counter has to call `updateUI` whenever the energy may have
 * changed.
 */
import { ProgressBar } from '../../engine/ui/ProgressBar';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, richText, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { dispatchHelper } from './dispatchHelper';

const outlined = (words: string, ink: string) =>
  `<outline color=${color.ink} width=2><color=${ink}>${words}</color></outline>`;

/** The dispatch energy against its cap, on the hub and on the missions' screen. */
export class energyCounter extends Thor {
  override start(): void {
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.smallPicture(dispatchHelper.energyItem), this.$ui._energyIcon.$Sprite);
    this.updateUI();
  }

  updateUI(): void {
    const { _barEnergy, _barExtra, _labEnergy } = this.$ui;
    const { point = 0 } = dispatchHelper.getDispatchData();
    const cap = dispatchHelper.GetDispatchIntelligence();
    const isOver = point > cap;
    // A cap of 0 would mean a division by zero, so the bar is then left empty.
    _barEnergy.$ProgressBar.progress = cap ? point / cap : 0;
    // With 150 points against a cap of 100 the strip covers half of the bar, and from 200 on all
    // of it. A cap of 0 makes the share infinite, which `Math.min` brings down to 1.
    _barExtra.width = isOver ? _barEnergy.width * Math.min(1, (point - cap) / cap) : 0;
    const extra = isOver ? outlined(` +${dispatchHelper.GetDispatchTempIntelligence()}`, '#ffa800') : '';
    _labEnergy.$RichText.string = outlined(`${point}/${cap}`, '#ffffff') + extra;
  }

  _onEnergyIconTouchEnd(): void {
    itemInfoPrefab.show({ id: dispatchHelper.energyItem });
  }
}

/** The bar of what the cap holds, and over it what goes beyond, from the far end. */
export default widget(energyCounter, 268, 44, [
  framed('ground', 'ui/panel', whole),
  picture('_energyIcon', '', { left: 6, width: 34, height: 34, blocks: true }),
  text('name', { key: '1_spacePort_100006', size: 16, left: 46, top: 5, width: 96, color: color.dim }),
  richText('_labEnergy', { right: 14, top: 4, width: 122, height: 24, size: 19, weight: 700, align: 'right' }),
  fill(
    '_barEnergy',
    color.ink,
    {
      left: 46,
      right: 14,
      bottom: 7,
      height: 6,
      with: (node) => {
        has(ProgressBar)(node);
        // The bar has two children, and only `bar` follows `progress`; the width of `_barExtra` is
        // set in `updateUI`.
        node.$ProgressBar.bar = node.getChildByName('bar');
      },
    },
    [fill('bar', color.cyan, { height: 6 }), fill('_barExtra', color.amber, { right: 0, width: 0, height: 6 })],
  ),
]);

/**
 * Adds the class to the known component names, so that `$energyCounter` on a node has its type. It
 * leaves nothing behind at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    energyCounter: energyCounter;
  }
}
