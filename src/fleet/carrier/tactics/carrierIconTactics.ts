import { Reminder } from '../../../data/Reminder';
import { ReminderProfessionType as Kind } from '../../../data/ReminderProfessionType';
import { netBattleHelper } from '../../../formation/netBattleHelper';
import { AppMain } from '../../../foundation/AppMain';
import { dressFrame } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { nameOf, tacticPicture } from './tacticsDeeds';

export interface TacticEntry {
  id: number;
  isChosen: boolean;
  choose: (id: number) => void;
}

/** A tactic on the table: lit when activated, with a mark while the main team carries it. */
export class carrierIconTactics extends DataThor<TacticEntry> {
  static override readonly className: string = 'carrierIconTactics';

  protected override show({ id, isChosen }: TacticEntry): void {
    const { _face, _icon, _name, _level, _lock, _used } = this.$ui;
    const level = AppMain.Invoke.carrierData.getTacticsLevel(id);
    dressFrame(_face, isChosen ? 'ui/panelOn' : 'ui/panel');
    AppMain.Invoke.Loader.loadSpriteFrame(tacticPicture(id), _icon.$Sprite);
    _icon.$Sprite.gray = !level;
    _icon.opacity = level ? 255 : 130;
    _name.$i18nLabel.init(nameOf(id));
    _level.$Label.string = level ? `Lv.${level}` : '';
    _lock.active = !level;
    _used.active = netBattleHelper.getSaveMainBattleTeamList().some((team) => team?.tacticsType === id);
    this.node
      .getComponent(Reminder)!
      .refreshReminder(
        [Kind.CarrierTacticsSingle, Kind.CarrierUpgradeTacticsSingle, Kind.CarrierSetingTacticsSingle],
        id,
      );
  }

  _onTouchEnd(): void {
    this.data?.choose(this.data.id);
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    carrierIconTactics: carrierIconTactics;
  }
}
