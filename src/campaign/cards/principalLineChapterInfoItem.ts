/*
 * Shows one chapter of the list as a narrow panel that spreads when it is the selected one, and
 * lets the player go on with the story or play the chapter again. `show` redraws the item from its
 * `ChapterEntry`; a tap on the face only announces the chapter by an event, and the item never
 * marks itself as selected. Both buttons end in `openCards`, for the story or for the replay.
 * Whether a replay is running is read from `principalLineData` each time and not kept here. The
 * widget at the end builds the nodes that the class fills.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import type { Sprite } from '../../engine/draw/Sprite';
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, list, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import type { RewardEntry } from '../../home/items/rewards/getItems';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import { replaysLeft } from '../chapters/chapters';
import { mainLineHelper } from '../state/mainLineHelper';
import { principalLineHelper } from '../state/principalLineHelper';
import type { ChapterEntry } from './chapterStates';
import { cardPictures } from './kinds';
import { openCards } from './openCards';

/**
 * `narrow` is also the width the widget is built with, which has to agree with `isSpread` starting
 * as false.
 */
const [narrow, wide] = [210, 560];
const spreadTime = 0.2;
const replayNotice = 'mainScene/prefabs/principalLinePrefab/principalLineTipsPrefab';

/** A chapter of the list; the chosen one spreads open, and can be gone on with or played again. */
export class principalLineChapterInfoItem extends DataThor<ChapterEntry> {
  private isSpread = false;

  private get chapter(): number {
    return this.data?.row.chapter ?? 0;
  }

  private get mayChoose(): boolean {
    // Only a chapter that is finished or ongoing and not yet selected can be chosen, so a second
    // tap on the open one does nothing.
    return this.data !== null && !this.data.isSelected && this.data.state !== 'locked';
  }

  /** This chapter is being played again. */
  private get isReplayed(): boolean {
    return AppMain.Invoke.principalLineData.getPrincipalLineInfo().backChapterId === this.chapter;
  }

  protected override show({ row, state, isSelected }: ChapterEntry): void {
    const { _img_who, _txt_number, _txt_name, _txt_state, _img_lock, _edge, _more } = this.$ui;
    const isLocked = state === 'locked';
    // A locked chapter stays narrow even when it is selected; only its edge shows the selection.
    const isWide = isSelected && !isLocked;
    // Chapter 3 with 2 as its first camp takes `img_chapter3_2`, and `img_chapter3_2_wide` when
    // spread.
    const picture = `img_chapter${this.chapter}_${row.camp_id[0]}${isWide ? '_wide' : ''}`;
    AppMain.Invoke.Loader.loadSpriteFrame(cardPictures + picture, _img_who.$Sprite);
    _txt_number.$i18nLabel.init('6_mainLine_10021', [this.chapter]);
    _txt_name.$i18nLabel.init(row.chapter_name);
    _txt_name.$Label.color = isLocked ? color.dim : color.text;
    this.showProgress(isWide);
    // The replay is asked for first, because a chapter played again is normally finished too and
    // would turn green.
    _txt_state.$Label.color = this.isReplayed ? color.amber : state === 'finished' ? color.green : color.cyan;
    _img_lock.active = isLocked;
    _img_who.$Sprite.color = isLocked ? '#56616c' : isSelected ? '#ffffff' : '#b4bec8';
    _edge.$Sprite.color = isSelected ? color.cyan : color.line;
    _more.active = isWide;
    // Rewards and price are filled in only for the spread item, as nobody sees them on a narrow
    // one.
    if (_more.active) this.showMore();
    this.spread(isWide);
    this.$ui._face.$Button.enabled = this.mayChoose;
    this.$ui._face.$Reminder.refreshReminder(
      [Kind.PRINCIPALBACKCHAPTERBYSMALLCHAPTERID, Kind.PRINCIPALBACKCHAPTERBYSMALLCHAPTERIDING],
      this.chapter,
    );
  }

  /**
   * The replay goes before the finished state, or a chapter played again would stand at 100%.
   * Spread, it tells the share reached by the replay's thread; narrow, only a fixed text. An
   * ongoing chapter shows the player's place in the story instead, its parts joined by a dash.
   */
  private showProgress(isWide: boolean): void {
    const { PrincipalLineMgr, principalLineData } = AppMain.Invoke;
    const { threadPro = [0, 0], backThreadId = 0 } = principalLineData.getPrincipalLineInfo();
    const { $i18nLabel } = this.$ui._txt_state;
    const { state } = this.content;
    if (this.isReplayed && isWide) {
      const share = PrincipalLineMgr.percentAt(backThreadId, PrincipalLineMgr.GetChapterAllInfo(backThreadId));
      $i18nLabel.init('1_reversi_event_100023', [`${share}%`]);
    } else if (this.isReplayed) $i18nLabel.init('7_chapter1');
    else if (state === 'finished') $i18nLabel.showPlain('100%');
    else if (state === 'locked') $i18nLabel.init('');
    else $i18nLabel.init('1_reversi_event_100017', [PrincipalLineMgr.GetChapterNameLevShow(...threadPro).join('-')]);
  }

  private spread(isOn: boolean): void {
    // `show` may run again with the same selection, and then no new tween is started.
    if (isOn === this.isSpread) return;
    this.isSpread = isOn;
    tween(this.node)
      .to(spreadTime, { width: isOn ? wide : narrow }, 'cubicOut')
      .start();
  }

  // ---- what can be done with the chosen one

  private showMore(): void {
    // Decides which button is seen. An unfinished chapter has only start; a finished one has only
    // again, provided the needed chapter is done; a replayed one has start, which then leads to
    // the replay. If the needed chapter isn't done, a finished chapter that isn't being replayed
    // has neither, and the warning tells what is missing.
    const { row, state } = this.content;
    const { _replay, _btn_start, _btn_again, _txt_warn, _rewards, _img_price, _txt_price } = this.$ui;
    const isFinished = state === 'finished';
    const needed = row.need_chapter;
    const isOpen = AppMain.Invoke.PrincipalLineMgr.chkPrincipalLineChapterFinish(needed);
    _replay.active = isFinished;
    _btn_start.active = !isFinished || this.isReplayed;
    _btn_again.active = isFinished && isOpen && !this.isReplayed;
    // What follows fills parts of `_replay`, which is hidden for an unfinished chapter.
    if (!isFinished) return;
    _txt_warn.$i18nLabel.init(isOpen ? '1_reversi_event_100020' : row.need_chapter_desc);
    _txt_warn.active = !this.isReplayed;
    const rewards = row.repeat_challenge_reward;
    // The flag goes into a copy, so the entries of the table row stay as they are.
    const entries = rewards.map((entry): RewardEntry => ({ ...entry, isClickShowInfo: true }));
    _rewards.$ScrollViewE.initScrollview(entries, 'rewardItem');
    // Only the first cost is shown and later paid attention to, so a finished chapter must have at
    // least one entry in `cost`.
    const [price] = row.cost;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(price.id), _img_price.$Sprite);
    _txt_price.$Label.string = price.num;
  }

  _onFaceTouchEnd(): void {
    if (this.mayChoose) Event.emit(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, 'selectChapterEvent', this.chapter);
  }

  /**
   * One button for two ways: back into the running replay of this chapter, or on with the story.
   */
  _onBtn_startTouchEnd(): void {
    if (this.isReplayed) goToReplay();
    else openCards(false);
  }

  /**
   * The order of the checks decides what the player is told. A price the bag doesn't cover comes
   * first, even when a replay is already running. Then a running replay leads to the notice, so no
   * second one is begun over it. Only after that is it asked whether any replays are left.
   */
  _onBtn_againTouchEnd(): void {
    const { Bag, principalLineData } = AppMain.Invoke;
    const [price] = this.content.row.cost;
    const { backChapterId = -1 } = principalLineData.getPrincipalLineInfo();
    if (!Bag.covers(price)) return TooltipText.i18nShow('1_reversi_event_100021');
    if (backChapterId !== -1) return openPopup(replayNotice, goToReplay);
    if (!replaysLeft()) return TooltipText.i18nShow('6_mainLine_10061');
    // The cards aren't opened here but by the callback, once `threadBack` calls it.
    mainLineHelper.threadBack({ chapterId: this.chapter }, goToReplay);
  }
}

/**
 * Needs no item, so it can be handed on as a bare callback. `openCards(true)` switches to the
 * replay before it loads the stack, and takes the list away when the stack has loaded.
 */
function goToReplay(): void {
  principalLineHelper.replayWasSeen();
  openCards(true);
}

const height = 520;
const corner = 22;

/**
 * `show` sets the button and refreshes the reminder of `_face`, so both components have to be
 * there.
 */
const pressable = (node: Node) => {
  node.addComponent(Button).pressedScale = 0.98;
  node.addComponent(Reminder);
};
/** The frame keeps its corners while the chapter spreads. */
const sliced = (node: Node & { $Sprite?: Sprite }) => {
  // 22 units on each side stay unstretched while the width runs between 210 and 560.
  node.$Sprite!.insets = [corner, corner, corner, corner];
};

/**
 * The names are those that the class reads from `$ui`. The rewards title ends 110 from the right,
 * just where the price row begins with its 96 of width and 14 of margin. The two buttons lie in
 * the same place, since `showMore` never activates both.
 */
export default widget(principalLineChapterInfoItem, narrow, height, [
  box('_face', { ...whole, with: pressable }, [
    picture('_img_who', '', whole),
    picture('_edge', 'ui/cards/edge', { ...whole, with: sliced }),
    redDot({ right: -3, top: -5 }),
  ]),
  text('_txt_number', {
    left: 20,
    right: 12,
    top: 18,
    size: 18,
    weight: 600,
    color: color.amber,
    outline: 4,
  }),
  picture('_img_lock', 'ui/icon/lock', { width: 48, height: 48 }),
  box('_more', { left: 20, right: 20, bottom: 100, height: 236, active: false }, [
    framed('_replay', 'ui/panel', { left: 0, right: 0, top: 0, height: 166 }, [
      text('rewardsTitle', { key: '1_reversi_event_100018', left: 14, right: 110, top: 8, size: 18, weight: 600 }),
      row('price', { right: 14, top: 5, width: 96, height: 30, gap: 6, justify: 'end' }, [
        picture('_img_price', '', { width: 30, height: 30 }),
        text('_txt_price', { size: 20, bold: true }),
      ]),
      list('_rewards', { left: 14, right: 14, top: 34, height: 100, horizontal: true, cell: rewardIcon }),
      text('_txt_warn', { left: 14, right: 14, top: 139, size: 16, color: color.dim }),
    ]),
    amberButton('_btn_start', '1_reversi_event_100016', { right: 0, bottom: 0, width: 240, height: 56, size: 24 }),
    button('_btn_again', '1_reversi_event_100019', { right: 0, bottom: 0, width: 240, height: 56, size: 22 }),
  ]),
  text('_txt_name', { left: 20, right: 12, bottom: 44, height: 34, size: 24, bold: true }),
  text('_txt_state', { left: 20, right: 12, bottom: 18, size: 16, weight: 600 }),
]);

/**
 * Concerns types only: it enters the class under its name in `ComponentNames` and adds nothing at
 * run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineChapterInfoItem: principalLineChapterInfoItem;
  }
}
