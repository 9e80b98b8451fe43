import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import { dispatchHelper } from './dispatchHelper';

const outlined = (words: string, ink: string) =>
  `<outline color=${color.ink} width=2><color=${ink}>${words}</color></outline>`;

/** The dispatch energy against its cap, on the hub and on the missions' screen. */
export class energyCounter extends Thor {
  static override readonly className: string = 'energyCounter';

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
    _barEnergy.$ProgressBar.progress = cap ? point / cap : 0;
    _barExtra.width = isOver ? _barEnergy.width * Math.min(1, (point - cap) / cap) : 0;
    const extra = isOver ? outlined(`+${dispatchHelper.GetDispatchTempIntelligence()}`, '#ffa800') : '';
    _labEnergy.$RichText.string = outlined(`${point}/${cap}`, '#ffffff') + extra;
  }

  _onEnergyIconTouchEnd(): void {
    itemInfoPrefab.show({ id: dispatchHelper.energyItem, idAlias: '' });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    energyCounter: energyCounter;
  }
}
