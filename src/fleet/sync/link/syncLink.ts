import { ReminderProfessionType as Kind } from '../../../data/ReminderProfessionType';
import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import ownedOf from '../../../home/prices/ownedOf.layout';
import type { ItemEntry } from '../../../net/protocol';
import { netSyncDataHelper } from '../netSyncDataHelper';
import { linkAmount, linkAttributes } from './linkAttributes';
import { linkCells } from './linkCells';

/** From beyond the edges, as far as the panels are wide. */
const entrance = { _left: -386, _right: 390 } as const;

/** The link of all units: what it gives them, what its next level costs, and which unit types bring its material. */
export class syncLink extends Thor {
  static override readonly className: string = 'syncLink';

  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.showTypes, this);
    this.$ui._btnUp.$Reminder.refreshReminder(Kind.SyncDataLinkUpgrade);
    linkAttributes.forEach(({ icon }, index) => {
      const { Loader, PropertyMgr } = AppMain.Invoke;
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(icon), this.$ui[`_sign${index}`].$Sprite);
    });
    this.updateUI();
    this.enter();
  }

  private enter(): void {
    if (!AppMain.Invoke.syncData.isUnlockSyncLink()) return;
    for (const [name, way] of Object.entries(entrance)) {
      const panel = this.$ui[name];
      panel.$Widget.align();
      const { x } = panel;
      panel.x = x + way;
      tween<Node>(panel)
        .to(0.2, { x }, 'fade')
        .call(() => panel.$Widget.align())
        .start();
    }
  }

  @isComponentValid
  private updateUI(): void {
    const { syncData } = AppMain.Invoke;
    const { $ui } = this;
    const isOpen = syncData.isUnlockSyncLink();
    $ui._open.active = isOpen;
    $ui._closed.active = !isOpen;
    $ui._txtLevel.$Label.string = isOpen ? `Lv.${syncData.getSyncLinkLevel()}` : '';
    if (isOpen) this.showAttributes();
    else $ui._txtClosed.$i18nLabel.init('ui_syncLinkClosed', [syncData.rules.linkOpensAt]);
    this.showTypes();
  }

  private showAttributes(): void {
    const { Bag, syncData } = AppMain.Invoke;
    const { $ui } = this;
    const level = syncData.getSyncLinkLevel();
    const isTop = syncData.isMaxSyncLinkLevel();
    linkAttributes.forEach((attribute, index) => {
      $ui[`_value${index}`].$Label.string = linkAmount(attribute, level);
      $ui[`_gain${index}`].$Label.string = isTop ? '' : `(+${linkAmount(attribute, level, true)})`;
    });
    const cost: ItemEntry[] = syncData.rules.link(level)?.getValFromColName('cost_item') ?? [];
    const isPaid = Bag.covers(...cost);
    $ui._cost.active = $ui._txtCost.active = !isTop && cost.length > 0;
    fillRows($ui._cost, ownedOf, cost);
    $ui._top.active = isTop;
    $ui._btnUp.active = !isTop && isPaid;
    $ui._btnUpOff.active = !isTop && !isPaid;
  }

  private showTypes(): void {
    this.$ui._list.$ScrollViewE.initScrollview(linkCells(), 'syncLinkItem');
  }

  _onBtnUpTouchEnd(): void {
    netSyncDataHelper.syncLinkUpgrade(() => this.onRisen());
  }

  @isComponentValid
  private onRisen(): void {
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    TooltipText.i18nShow('5_syncLink_2');
    this.updateUI();
  }

  _onBtnUpOffTouchEnd(): void {
    TooltipText.i18nShow('3_common6');
  }
}
