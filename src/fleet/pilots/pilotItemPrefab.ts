/*
 * Shows the pilot's seat of one unit and opens the list of pilots on a tap. A unit record, or the
 * key of one, enters through setData; show then looks up its pilot and picks the picture, sign and
 * label. An empty seat depends on two separate conditions, the unit's level and the unlocked
 * feature, and both show and the tap handler test them. Events about pilots and units make the
 * slot fetch its unit again.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum, type UnitChange } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../../units/power/HeroCalculator';
import { pilotHelper } from './pilotHelper';

const images = 'mainScene/img/pilotPrefab/';

/** The pilot's place in a unit: who sits there, or what it waits for. */
export class pilotItemPrefab extends DataThor<HeroRecord> {
  override start(): void {
    Event.on(EventKeyEnum.PILOT_SELECT, this.readAgain, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUnitChange, this);
    super.start();
  }

  /** A unit, or the key of an owned one. */
  override setData(unit: HeroRecord | string): void {
    // A key is resolved to the stored record first. If the store has none, the slot keeps showing
    // what it had.
    const hero = typeof unit === 'string' ? AppMain.Invoke.heroData.getDataByIdAlias(unit) : unit;
    if (hero) super.setData(hero);
  }

  private onUnitChange(change: UnitChange, idAlias?: string): void {
    // This change moves the slot to the unit named in the event, whichever it showed before; the
    // next one only refreshes the current unit.
    if (change === 'updateBaseInfo' && idAlias) this.setData(idAlias);
    if (change === 'updateHeroData') this.readAgain();
  }

  private readAgain(): void {
    // Goes through the key and not the held record, so that the store's present record is shown.
    // Before the first unit has arrived there is nothing to refresh.
    if (this.data) this.setData(this.data.idAlias);
  }

  protected override show({ idAlias, pilotIdAlias }: HeroRecord): void {
    const { Loader } = AppMain.Invoke;
    const { _slot, _frame, _picture, _add, _lock, _label } = this.$ui;
    const pilot = pilotHelper.getPilotDataByAliasId(pilotIdAlias);
    // isGrown reads this.data and not the argument, so the record must already be held when show
    // runs.
    const isOpen = this.isGrown && havePilots();
    Loader.loadSpriteFrame(`${images}kuang${pilot?.quality ?? 0}`, _frame.$Sprite);
    Loader.loadSpriteFrame(pilot ? `$bundleRes/public/pilotBustMin/${pilot.id}` : `${images}head`, _picture.$Sprite);
    // An empty seat gets exactly one sign: the plus if both conditions hold, otherwise the lock. A
    // taken seat gets neither.
    _add.active = !pilot && isOpen;
    _lock.active = !pilot && !isOpen;
    // The level is the first hurdle: a unit below it is told the level it needs, even if the
    // feature is locked too.
    if (pilot) _label.$i18nLabel.init(pilot.name);
    else if (this.isGrown) _label.$i18nLabel.init(isOpen ? '7_pilot13' : 'ui_pilots');
    else _label.$i18nLabel.init('7_pilot11', [openLevel()]);
    _slot.$Reminder.refreshReminder(ReminderProfessionType.AddPilotByMainAllHeroIdAlias, idAlias);
  }

  private get isGrown(): boolean {
    const { syncLevel = 0, level = 0 } = this.data ?? {};
    // A syncLevel of 0 counts as absent. With syncLevel 0 and level 40 the unit counts as 40; with
    // syncLevel 60 and level 1 it counts as 60.
    return (syncLevel || level) >= openLevel();
  }

  _onSlotTouchEnd(): void {
    if (!this.data) return;
    const isTaken = pilotHelper.getPilotDataByAliasId(this.data.pilotIdAlias) !== null;
    // Both hurdles apply to an empty seat only. A seat that is taken opens the list even if the
    // unit is below the level or the feature is locked.
    if (!isTaken && !this.isGrown) TooltipText.i18nShow('7_pilot12', [openLevel()]);
    else if (!isTaken && !havePilots()) UnlockManager.getInstance().showUnlockTips(Feature.pilots);
    else openPopup('mainScene/prefabs/pilotPrefab/pilotListPrefab', this.data);
  }
}

/** Whoever can't invite pilots yet has nobody to put aboard. */
const havePilots = () => UnlockManager.getInstance().isUnlockByCfgId(Feature.pilots);

/** The level from which units take a pilot. */
function openLevel(): number {
  return settingsOf(AppMain.Invoke.Config, 'public').heroPilotOpenLev[0];
}

export default widget(pilotItemPrefab, 70, 96, [
  box('_slot', dressed({ ...whole, with: has(Reminder) }, has(Button)), [
    framed('base', 'ui/panel', whole),
    picture('_frame', '', whole),
    picture('_picture', '', whole),
    picture('foot', 'ui/pilot/foot', whole),
    picture('_add', 'ui/icon/add', { width: 30, height: 30, centerY: 10, color: color.cyan, active: false }),
    picture('_lock', 'ui/lock', { width: 24, height: 24, centerY: 10, active: false }),
    text('_label', { size: 16, weight: 600, left: 4, right: 4, bottom: 5, align: 'center' }),
    redDot({ right: -4, top: -5 }),
  ]),
]);
