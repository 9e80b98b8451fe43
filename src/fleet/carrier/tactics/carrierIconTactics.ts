/*
 * Draws one tactic as a cell and reports a touch on it. The owner hands in an entry with
 * setData(), and show() then reads the level from carrierData and the carrying teams from
 * netBattleHelper. The cell does not select itself: a touch calls the entry's choose(), and the
 * owner sends new entries with isChosen set anew.
 */
import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { netBattleHelper } from '../../../formation/netBattleHelper';
import { AppMain } from '../../../foundation/AppMain';
import { dottedButton, redDot, tag } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { dressFrame, framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { nameOf, tacticPicture } from './tacticsDeeds';

/**
 * The entry holds no level, so a changed level shows only after the owner sets the data again.
 */
interface TacticEntry {
  id: number;
  isChosen: boolean;
  choose: (id: number) => void;
}

/** A tactic on the table: lit when activated, with a mark while the main team carries it. */
export class carrierIconTactics extends DataThor<TacticEntry> {
  protected override show({ id, isChosen }: TacticEntry): void {
    const { _face, _icon, _name, _level, _lock, _used } = this.$ui;
    const level = AppMain.Invoke.carrierData.getTacticsLevel(id);
    dressFrame(_face, isChosen ? 'ui/panelOn' : 'ui/panel');
    AppMain.Invoke.Loader.loadSpriteFrame(tacticPicture(id), _icon.$Sprite);
    // Level 0 stands for a tactic not yet activated: the picture turns grey and faint, the level
    // text is empty and the lock shows.
    _icon.$Sprite.gray = !level;
    _icon.opacity = level ? 255 : 130;
    _name.$i18nLabel.init(nameOf(id));
    _level.$Label.string = level ? `Lv.${level}` : '';
    _lock.active = !level;
    // One match anywhere in the team list is enough, and ?. lets an empty place in the list count
    // as no match.
    _used.active = netBattleHelper.getSaveMainBattleTeamList().some((team) => team?.tacticsType === id);
    this.node.$Reminder.refreshReminder(
      [Kind.CarrierTacticsSingle, Kind.CarrierUpgradeTacticsSingle, Kind.CarrierSetingTacticsSingle],
      id,
    );
  }

  /**
   * Before the first entry arrives there is no data, and a touch then does nothing.
   */
  _onTouchEnd(): void {
    this.data?.choose(this.data.id);
  }
}

/**
 * dottedButton has to bring the Reminder that show() reads from the node.
 */
export default widget(
  carrierIconTactics,
  158,
  158,
  [
    framed('_face', 'ui/panel', whole, [
      picture('_icon', '', { top: 12, width: 88, height: 88 }),
      text('_name', { size: 17, weight: 600, left: 6, right: 6, bottom: 30, align: 'center' }),
      text('_level', { size: 18, weight: 600, color: color.cyan, left: 6, right: 6, bottom: 8, align: 'center' }),
      picture('_lock', 'ui/lock', { bottom: 10, width: 18, height: 18 }),
    ]),
    tag('_used', '1_carrier_10016', { left: 0, top: -10, width: 76, height: 26 }),
    redDot({ right: -3, top: -5 }),
  ],
  {
    with: dottedButton,
  },
);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    carrierIconTactics: carrierIconTactics;
  }
}
