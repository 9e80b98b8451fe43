import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { tradeHelper } from './tradeHelper';
import { cityIds } from './tradePrefab';

const help = 'mainScene/prefabs/spacePortPrefab/tradePrefab/tradeHelpPrefab';
const ofNews = 1;

/** The entry of trade: the board, its clock and its money. */
export class tradeStartPrefab extends Thor {
  static override readonly className: string = 'tradeStartPrefab';

  override start(): void {
    this.$ui._welcome.active = !tradeHelper.isStarted();
    this.updateUI();
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.TRADE_TIPS, this.showTips, this);
  }

  updateUI(): void {
    this.$ui._clock.$tradeItem3Prefab.updateUI();
    this.$ui._money.$tradeItem1Prefab.updateUI();
  }

  /** Beside what asks for them; without an argument they go. */
  private showTips(about?: { node: Node; index: number }): void {
    const { _tips } = this.$ui;
    if (!about || !tradeHelper.isStarted() || (about.index === ofNews && _tips.active)) {
      _tips.active = false;
      return;
    }
    const { node, index } = about;
    if (index === ofNews) _tips.$tradeTipsPrefab.tellNews();
    else _tips.$tradeTipsPrefab.tellCity(cityIds.find((id) => node.name === `_city${id}`)!);
    const { x, y } = this.node.fromWorld(node.toWorld({ x: 0, y: 0 }));
    const side = this.node.width / 2 - _tips.width / 2 - 16;
    _tips.setPosition(Math.min(side, Math.max(-side, x + 60)), index === ofNews ? y - 94 : y);
    _tips.active = true;
  }

  _onBtnStartTouchEnd(): void {
    tradeHelper.begin(() => this.enter());
  }

  @isComponentValid
  private enter(): void {
    const { _welcome, _board } = this.$ui;
    tween<Node>(_welcome).to(0.25, { opacity: 0 }).set({ active: false }).start();
    _board.$tradePrefab.updateUI();
    this.updateUI();
  }

  _onBtnHelpTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(help, 'Canvas');
  }
}
