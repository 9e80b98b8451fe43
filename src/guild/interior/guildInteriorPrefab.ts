import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/getItems';
import { checkCosts, markCosts, showCosts } from '../../home/prices/costs';
import { errands, interiorCost, isBack } from '../council';
import { guildHelper } from '../guildHelper';
import { ownWork } from '../ownWork';

const lastLevel = 10;

/** The interior: errands of the day, and how well they pay. */
export class guildInteriorPrefab extends Thor {
  static override readonly className: string = 'guildInteriorPrefab';

  override start(): void {
    Event.on(EventKeyEnum.GUILD_INTERIOR, this.updateUI, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    Event.on(EventKeyEnum.GUILD_EXIT, this.close, this);
    this.$ui._btnRaise.$Reminder.refreshReminder(Kind.GuildInteriorUpLevel);
    this.updateUI();
    guildHelper.enterInterior({}, () => this.updateUI());
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    const level = ownWork.interior?.level ?? 1;
    const cost = interiorCost();
    $ui._labLevel.$Label.string = `lv.${level}`;
    $ui._progress.$ProgressBar.progress = level / lastLevel;
    $ui._labBonus.$i18nLabel.init('guild_errandBonus', [level * 10]);
    const [now, next] = [level, level + 1].map((one) =>
      AppMain.Invoke.Config.get('guildInteriorLevel')?.getRowFromColName('level', one)?.getValFromColName('tasks'),
    );
    $ui._labNext.$i18nLabel.init(next && next !== now ? 'guild_errandMore' : 'guild_errandNext', [(level + 1) * 10]);
    $ui._raise.active = cost.length > 0;
    showCosts($ui._costs, markCosts(cost));
    $ui._errands.$ScrollViewE.initScrollview(errands(), 'guildInteriorItemPrefab');
    lightAmber($ui._btnReceive, errands().some(isBack));
  }

  _onBtnReceiveTouchEnd(): void {
    if (!errands().some(isBack)) return TooltipText.i18nShow('guild_nobodyBack');
    guildHelper.receiveErrands((getItemList) => {
      getItems.show({ getItemList });
      Event.emit(EventKeyEnum.GUILD_INTERIOR);
    });
  }

  _onBtnRaiseTouchEnd(): void {
    if (!checkCosts(interiorCost())) return;
    guildHelper.raiseInterior(() => {
      AppMain.Invoke.AudioMgr.playSound('levelTick');
      Event.emit(EventKeyEnum.GUILD_INTERIOR);
    });
  }
}
