/*
 * Runs the campaign screen. Loaded data and map updates lead to showChapter, which turns the map
 * to a chapter and then brings in one of two panels at the right: the event at the next stop, or
 * the end of the chapter. turnTo keeps the shown chapter in a field and the replay flag in
 * mainLineData; the panels are filled from both, so it has to run before them. After an event the
 * hooks stay, catchUp and moveOn choose what is shown next.
 */
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { box, placed, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import navigationPrefab from '../../home/navigation/navigationPrefab';
import { ShopId } from '../../shop/ShopId';
import { shopHelper } from '../../shop/shopHelper';
import { CampaignScreen } from '../CampaignScreen';
import { isReplayed, lastThreadOf } from '../chapters/chapters';
import chapterEnd, { type ChapterEnd } from '../chapters/mainLineChapterBackPrefab';
import chapters from '../chapters/mainLineChapterPrefab';
import tasks from '../chapters/rewards/mainLineChapterTaskPrefab';
import eventPanel from '../events/mainLineEventPrefab';
import { shop } from '../shop/campaignShop';
import type { MainEventResult } from '../state/eventOutcome';
import { mainLineHelper } from '../state/mainLineHelper';
import chapterMap from './chapterMap';
import top from './mainLineTopPrefab';

const help = 'mainScene/prefabs/mainLinePrefab/mainLineChapterHelpPrefab';

/** The campaign: the map of a chapter, and beside it what its next stop offers, or how the chapter ended. */
export class mainLinePrefab extends CampaignScreen {
  /**
   * Stays -1 until turnTo runs for the first time; after that it is the chapter on the map, which
   * need not be the one the player has reached.
   */
  private chapter = -1;

  override start(): void {
    super.start();
    Event.on(EventKeyEnum.MAINLINEUPDATEMAP, this.onMap, this);
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnReversi');
    // The player's chapter is read inside the callback, so it comes from the loaded data and not
    // from whatever was there when the screen started.
    mainLineHelper.whenLoaded(() => this.showChapter(AppMain.Invoke.mainLineData.getMainLineChapterInfo()));
    // The shop then opens at once.
    if (!shopHelper.getShopInfo(ShopId.campaign)) shopHelper.getshoplist(ShopId.campaign);
  }

  override onDestroy(): void {
    super.onDestroy();
    // turnTo writes this flag into shared data that outlives the screen, so without the reset a
    // replayed chapter would leave it on after closing.
    AppMain.Invoke.mainLineData.setBackChapterState(false);
  }

  _onBtn_timeMgrTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(shop, 'Canvas');
  }

  private onMap(command: string, chapter: number): void {
    // Commands other than these two pass through without effect. Giving a replay up ignores the
    // chapter sent along and reads it from the campaign data.
    if (command === 'updateMainLineMap') this.showChapter(chapter);
    if (command === 'updateBackChapterGiveUp') this.giveReplayUp();
  }

  /** A chapter as the player left it: at the next stop of its replay or of the story, or at its end. */
  @isComponentValid
  private showChapter(chapter: number): void {
    // Comes first because the panels below take the chapter and the replay flag that it sets.
    this.turnTo(chapter);
    // With the player in chapter 5, chapter 3 is over because 3 < 5, while chapter 5 is over only
    // if getMainLineChapterMaxInfos says so. An ended chapter that is being replayed still shows
    // its stop.
    const isOver =
      chapter < AppMain.Invoke.mainLineData.getMainLineChapterInfo() || mainLineHelper.getMainLineChapterMaxInfos();
    if (isOver && !isReplayed(chapter)) this.showEnd({ oThreadId: lastThreadOf(chapter), isPassBack: true });
    else this.showStop();
  }

  private turnTo(chapter: number): void {
    this.chapter = chapter;
    // showAround reads this flag back to decide whether the camps show, so it must match the
    // chapter before any panel is filled.
    AppMain.Invoke.mainLineData.setBackChapterState(isReplayed(chapter));
    this.$ui._map.$chapterMap.draw(chapter);
  }

  // ---- the panel beside the map

  private showStop(): void {
    // The surroundings are refreshed along with the panel, since goals, camps and the chapter list
    // depend on the chapter just turned to.
    this.showAround();
    this.$ui._event.$mainLineEventPrefab.initUI();
    this.bringIn(this.$ui._event);
  }

  private showEnd(end: ChapterEnd): void {
    this.showAround(end.isPassBack);
    this.$ui._end.$mainLineChapterBackPrefab.setData(end);
    this.bringIn(this.$ui._end);
  }

  private bringIn(panel: Node): void {
    const { _event, _end } = this.$ui;
    // Switches one panel on and the other off in the same pass, so the two never stand over each
    // other in their common frame.
    for (const each of [_event, _end]) each.active = each === panel;
    slideIn(panel, { x: panel.width });
  }

  /** What stands around the map: camps, goals, chapters. The camps are those of the player's own chapter, unless he looks back. */
  private showAround(isPassBack = false): void {
    const { mainLineData, MainLineManager, Config } = AppMain.Invoke;
    const { _top, _tasks, _chapters, _btn_timeMgr } = this.$ui;
    // A missing thread counts as 0, which then serves for the camp lookup and for the comparison
    // with repeat_open.
    const { threadId = 0 } = mainLineData.getMainLineInfo();
    const showsCamps = Config.getRowAttr('principal_chapter', 'id', threadId, 'is_show_camp', true);
    _top.active = mainLineData.getBackChapterState() || Boolean(showsCamps);
    // Passing undefined makes the top bar fall back to the chapter of the player's current focus;
    // only a look back names the shown chapter.
    _top.$mainLineTopPrefab.updateUI(isPassBack ? this.chapter : undefined);
    _tasks.active = AppMain.Invoke.mainLineData.getMainLineChapterInfo() > 0;
    _tasks.$mainLineChapterTaskPrefab.setData(this.chapter);
    // The list appears from the configured thread onwards: if repeat_open were 100, thread 99
    // would hide it and thread 100 would show it.
    _chapters.active = threadId >= MainLineManager.setting('repeat_open');
    _chapters.$mainLineChapterPrefab.showChapter(this.chapter);
    // Without the list the shop stands in its place.
    _btn_timeMgr.$Widget.place = _chapters.active ? { right: 0 } : { left: 0 };
  }

  // ---- after an event

  protected override stay(): void {
    this.showChapter(this.chapter);
  }

  /**
   * A replay keeps its own chapter, whereas the story follows the player to the chapter now
   * reached, which may be a later one than that on the map.
   */
  protected override catchUp(): void {
    this.showChapter(isReplayed(this.chapter) ? this.chapter : AppMain.Invoke.mainLineData.getMainLineChapterInfo());
  }

  protected override moveOn({ oThreadId, chapterNext, chapterNextMax, bReplayEnd }: MainEventResult): void {
    const { AudioMgr, mainLineData } = AppMain.Invoke;
    // The first entry of the result is the chapter. It is indexed without a check, so oThreadId
    // has to be a thread that GetChapterLev knows.
    const chapter = mainLineData.GetChapterLev(oThreadId)![0];
    const isOver = chapterNext || chapterNextMax || bReplayEnd;
    // A battle may end while the player looks at another chapter.
    if (isOver || chapter !== this.chapter) this.turnTo(chapter);
    // An ending goes straight to the end panel. Otherwise the map plays its advance first, and
    // showStop switches the event panel on again in its callback.
    if (isOver) {
      AudioMgr.playSound('principalFinish');
      this.showEnd({ oThreadId, isPassBack: chapterNextMax, hasJustEnded: true });
    } else {
      // Nobody starts the old event again while the way lights up.
      this.$ui._event.active = false;
      this.$ui._map.$chapterMap.advance(() => this.showStop());
    }
  }

  private giveReplayUp(): void {
    // The chapter is taken before the request and handed to the callback, because the campaign
    // data may have changed by the time the answer arrives.
    const { backChapterId = 0 } = AppMain.Invoke.mainLineData.getMainLineInfo();
    mainLineHelper.threadBack({ chapterId: backChapterId, giveUp: true }, () => this.showGivenUp(backChapterId));
  }

  @isComponentValid
  private showGivenUp(chapter: number): void {
    // Turning to the same chapter again is needed here: it asks isReplayed anew and so brings the
    // replay flag up to date after the giving up.
    this.turnTo(chapter);
    this.showEnd({ oThreadId: lastThreadOf(chapter) });
  }

  _onBtnHelpTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(help, 'Canvas');
  }
}

/**
 * Common frame of the event and end panels, which bringIn swaps in place.
 */
const beside = { right: 16, top: 80, bottom: 114, safe: true };

/**
 * The piece names are the contract with the class above: it reads them through $ui, and touch
 * handlers such as _onBtn_timeMgrTouchEnd carry the button's name. Renaming a piece means renaming
 * its uses too.
 */
export default fullScreen(
  mainLinePrefab,
  {
    title: 'ui_campaign',
    help: '_btnHelp',
    home: true,
    currencies: [Currency.requisition],
    background: placed('_map', chapterMap, whole),
  },
  [
    placed('_top', top, { left: 16, top: 76, safe: true }),
    placed('_tasks', tasks, { left: 16, bottom: 186, safe: true }),
    box('below', { left: 16, right: 434, bottom: 116, height: 64, safe: true }, [
      placed('_chapters', chapters, { left: 0, right: 120, top: 0, bottom: 0 }),
      menuButton('_btn_timeMgr', {
        icon: 'shop',
        key: '1_reversi_10004',
        screen: () => shop,
        right: 0,
        width: 112,
        height: 64,
        kinds: ReminderProfessionType.MAINLINECHAPTERSHOP,
      }),
    ]),
    placed('_event', eventPanel, beside),
    placed('_end', chapterEnd, { ...beside, active: false }),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);
