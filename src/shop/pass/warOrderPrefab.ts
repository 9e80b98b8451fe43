import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { warOrderHelper } from './warOrderHelper';
import type { PassTab } from './warOrderTagItemPrefab';
import tag from './warOrderTagItemPrefab.layout';

/** The battle passes. */
export class warOrderPrefab extends Thor {
  static override readonly className: string = 'warOrderPrefab';

  private passId = '';

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const tags = warOrderHelper.getWarOrderTagArr();
    if (!tags.length) return;
    const chosen = tags.find(({ id }) => id === this.passId) ?? tags[0];
    this.passId = chosen.id;
    const choose = (id: string) => {
      this.passId = id;
      this.updateUI();
      AppMain.Invoke.AudioMgr.playSound('cardTurn');
    };
    const tabs = tags.map((one): PassTab => ({ ...one, isChosen: one === chosen, choose: () => choose(one.id) }));
    fillRows(this.$ui._tags, tag, tabs);
    const pass = warOrderHelper.getWarOrderData(chosen.id)!;
    this.$ui._belts.$passBelts.setData(pass);
    this.$ui._labTime.$Countdown.until(pass.endTime);
    this.$ui._labCaption.$i18nLabel.init(pass.endTime ? '4_WARORDER6' : '4_WARORDER29');
  }
}
