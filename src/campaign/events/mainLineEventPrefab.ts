/*
 * Shows the events offered at the thread in focus, keeps track of the chosen one and starts it.
 * initUI finds the thread, updateUI loads its events and then draws header, rows and lock; bought
 * renown runs the whole path again, a change of user data just the lock. A tap on a row comes back
 * as an event with a slot number, which eventIndex holds until the start button uses it. The
 * choice is also kept outside the class, so a newly built panel can restore it.
 */
import { isEqual } from 'es-toolkit';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { type CampaignCommand, EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, framed, has, richText, row, text, whole, widget } from '../../foundation/layout/pieces';
import { throttle } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { mainLineHelper } from '../state/mainLineHelper';
import type { ChapterLev } from '../tables/ThreadTable';
import { type EventSlotEntry, offeredEvents } from './eventSlots';
import eventItem, { mainLineEventItem } from './mainLineEventItem';
import { isOnlyTalk, startEvent } from './startEvent';
import { threadStory } from './threadStory';

const workshop = 'mainScene/prefabs/workshop/workshop';

/** What the player has chosen stays so until the stop changes: after a defeat the way back may lead by other screens. */
let picked: EventSlotEntry | undefined;

/** What the thread offers at which the player stands, and the way to begin it. */
export class mainLineEventPrefab extends Thor {
  private threadId = 0;
  /**
   * As offeredEvents returned them; the rows get altered copies.
   */
  private eventDatas: EventSlotEntry[] = [];
  /**
   * A slot number, not a position in eventDatas: if slot 3 is the only one offered, this is 3
   * while its position is 0.
   */
  private eventIndex = 0;
  private isLockStartWay = false;

  override start(): void {
    // The rows emit this when tapped; the same key also carries the command to refresh the lock.
    Event.on(EventKeyEnum.MAINLINEEVENTSELECT, this.onSelect, this);
    Event.on(EventKeyEnum.change_userData, this.updateLockStarWay, this);
    Event.on(EventKeyEnum.switch_principalLine, this.onCampaign, this);
    this.initUI();
  }

  initUI(): void {
    const { mainLineData } = AppMain.Invoke;
    this.threadId = mainLineData.getFocus().threadId;
    const place = mainLineData.GetChapterLev(this.threadId);
    // Without a place for the thread the panel stays as it was.
    if (place) this.updateUI(place);
  }

  /** Renown that was bought may have opened other events here, and closed these. */
  private onCampaign(command: CampaignCommand): void {
    if (command === 'updatePrincipalLineShopRight') this.initUI();
    // Undoes the hiding done when an event of mere talk was started.
    if (command === 'closeEventUIAnimate') this.node.opacity = 255;
  }

  updateUI(place: ChapterLev): void {
    // Comes first, because the header's story and the rows both read eventDatas.
    this.eventDatas = offeredEvents(this.threadId);
    this.showHeader(place);
    this.showRows();
    this.updateLockStarWay();
  }

  // ---- the thread

  private showHeader(place: ChapterLev): void {
    const { MainLineManager, Config, mainLineData } = AppMain.Invoke;
    // The thread must be in the table, or this throws; the level limit below allows for a missing
    // row.
    const row = Config.get('principal_chapter')!.getRowFromColName('id', this.threadId)!;
    const { _txt_level, _txt_name, _txt_desc, _img_giveUp, _img_startWay } = this.$ui;
    _txt_level.$i18nLabel.init('6_mainLine_10038', MainLineManager.numberInText(...place));
    _txt_name.$i18nLabel.init(row.lev_name_default, ['']);
    _txt_desc.$i18nLabel.init(...threadStory(this.threadId, this.eventDatas));
    const isReplay = mainLineData.getBackChapterState();
    _img_giveUp.active = isReplay;
    // The give-up button covers 24 to 124, so 132 leaves a gap of 8. The other edges are copied,
    // which keeps the bottom that updateLockStarWay sets.
    _img_startWay.$Widget.place = { ..._img_startWay.$Widget.place, left: isReplay ? 132 : 24 };
  }

  updateLockStarWay(): void {
    const { Config, userData } = AppMain.Invoke;
    const limit = Config.getRowAttr('principal_chapter', 'id', this.threadId, 'lev_limit', true) ?? 0;
    const level = userData.getLevel();
    // A level equal to the limit is enough, and a thread without a limit counts as 0.
    this.isLockStartWay = level < limit;
    const { _txt_lock, _lab_start, _img_startWay } = this.$ui;
    _txt_lock.active = this.isLockStartWay;
    _txt_lock.$i18nLabel.init('6_mainLine_10056', [level, limit]);
    // Lowering the button from 18 to 8 brings its top from 78 to 68, just under the lock text,
    // which begins at 69.
    _img_startWay.$Widget.place = { ..._img_startWay.$Widget.place, bottom: this.isLockStartWay ? 8 : 18 };
    // While locked, the button leads to the workshop, so its label changes with it.
    _lab_start.$i18nLabel.init(this.isLockStartWay ? 'ui_earnExperience' : 'ui_startEvent');
  }

  // ---- its events

  private showRows(): void {
    const { _rows } = this.$ui;
    // showRows runs again on every initUI, and the old rows would otherwise stay above the new
    // ones.
    _rows.destroyAllChildren();
    const { eventDatas } = this;
    const isChoice = eventDatas.length > 1;
    // offeredEvents builds new objects on each call, so the earlier choice is found by content,
    // not by identity. The thread id is part of that content, so a choice made at another stop
    // doesn't match, and the preselected event is taken.
    const chosen = eventDatas.find((entry) => isEqual(entry, picked)) ?? eventDatas.find(({ normalSel }) => normalSel);
    this.eventIndex = chosen?.indexPos ?? 0;
    for (const entry of eventDatas) {
      const node = eventItem();
      _rows.addChild(node);
      // The copy matters: with normalSel changed in eventDatas itself, a picked entry would no
      // longer equal the fresh one from the next offeredEvents call, and the choice would be lost.
      node.$mainLineEventItem.setData({ ...entry, normalSel: entry === chosen, isChoice });
    }
  }

  private onSelect(command: string, slot: number): void {
    // This command makes no use of the slot.
    if (command === 'updateLockStarWay') this.updateLockStarWay();
    if (command === 'updateMainEventSelect') this.updateMainEventSelect(slot);
  }

  updateMainEventSelect(slot: number): void {
    this.eventIndex = slot;
    // Keeps the entry from eventDatas, unaltered, as showRows compares against it later.
    picked = this.eventDatas.find(({ indexPos }) => indexPos === slot);
    // Every row is told, so the one lit before goes dark.
    for (const row of this.$ui._rows.getComponentsInChildren(mainLineEventItem)) {
      row.select(row.getDataByIndex() === slot);
    }
  }

  // ---- buttons

  @throttle(500)
  _onImg_startWayTouchEnd(): void {
    const { Loader, mainLineData } = AppMain.Invoke;
    // The lock comes before all other checks: a player below the limit is sent to the workshop
    // even if a battle is still running.
    if (this.isLockStartWay) return Loader.loadPrefab(workshop, 'Canvas');
    // A battle that the player has left runs on: that one first.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) return;
    const chosen = this.eventDatas.find(({ indexPos }) => indexPos === this.eventIndex);
    // Has to stand before beginFlow and the hiding below, so that a refused start leaves the panel
    // visible and nothing begun.
    if (!chosen || !mainLineData.getStartWayAllowState()) return;
    // The flow is opened before startEvent, which may lead away from this screen.
    mainLineHelper.beginFlow();
    // After its words the event is over: it isn't seen again until the next stop takes its place.
    if (isOnlyTalk(chosen.eventId)) this.node.opacity = 0;
    startEvent(chosen);
  }

  _onImg_giveUpTouchEnd(): void {
    // As with the start button, a battle still running goes first, and the question isn't asked.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) return;
    Confirm.show({
      strTip: '6_mainLine_10060',
      isModal: true,
      // The panel changes nothing itself: the replay is given up by whoever listens for this
      // command, and not before the player confirms.
      cbClickR: () => Event.emit(EventKeyEnum.MAINLINEUPDATEMAP, 'updateBackChapterGiveUp'),
    });
  }
}

/**
 * The rows end at 98 + 340 = 438 and the start button begins at 448, or at 458 while locked; the
 * lock text fits in between, from 435 to 457, since three rows fill just 336 of the column.
 */
export default widget(mainLineEventPrefab, 402, 526, [
  panel(whole),
  row('head', { left: 24, right: 20, top: 12, height: 40, gap: 12 }, [
    text('_txt_level', { size: 28, bold: true, color: color.amber }),
    text('_txt_name', { size: 26, bold: true, width: 210, align: 'left' }),
  ]),
  text('_txt_desc', { left: 24, right: 20, top: 50, height: 42, size: 16, flow: 'fit', color: color.dim }),
  column('_rows', { left: 20, right: 20, top: 98, height: 340, gap: 6, align: 'start' }),
  // Between the events and the button, which makes room for it.
  richText('_txt_lock', { left: 24, right: 24, bottom: 69, height: 22, size: 17, align: 'center', active: false }),
  button('_img_giveUp', 'ui_giveUpReplay', { left: 24, bottom: 18, width: 100, height: 60, active: false }),
  framed('_img_startWay', 'ui/buttonMain', { left: 24, right: 24, bottom: 18, height: 60, with: has(Button) }, [
    text('_lab_start', { size: 28, bold: true, left: 12, right: 12, align: 'center', color: color.onAmber }),
  ]),
]);

/**
 * Adds the panel's name to the engine's component types, as the event row does for its own.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineEventPrefab: mainLineEventPrefab;
  }
}
