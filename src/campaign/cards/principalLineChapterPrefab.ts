/*
 * Runs the screen on which a stage and then one of its chapters is picked. On start it waits for
 * the story data, then draws the current stage; from then on commands arrive over the event bus
 * and the screen redraws itself. Choosing a stage rebuilds the list and the chapter row, while
 * choosing a chapter only refills the items already there with a new selection.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list } from '../../foundation/layout/controls';
import { box, picture, row, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { shop } from '../shop/campaignShop';
import { mainLineHelper } from '../state/mainLineHelper';
import { type ChapterEntry, chaptersOf, chapterToShow, stages } from './chapterStates';
import { openCards } from './openCards';
import chapterItem, { type principalLineChapterInfoItem } from './principalLineChapterInfoItem';
import stageItem from './principalLineChapterItem';
import { sideDoor } from './sideDoor';

/** The chapters of the story, stage by stage: to go on with, or to play again. */
export class principalLineChapterPrefab extends Thor {
  /**
   * The stage on show. showChapters reads it, so showStage sets it before anything else.
   */
  private stage = 0;
  private onStart: () => void = () => {};

  /** `onStart` runs once. */
  setData(onStart: () => void): void {
    this.onStart = onStart;
  }

  /**
   * onStart runs first, even when the screen closes again at once. If checkBackBattling says yes,
   * the close is left to the scheduler, and neither the listener nor the drawing is set up.
   */
  override start(): void {
    this.onStart();
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) return this.scheduleOnce(() => this.close());
    Event.on(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, this.onSelect, this);
    mainLineHelper.whenLoaded(() => this.draw());
  }

  @isComponentValid
  private draw(): void {
    const { principalLineData, MainLineManager, userData } = AppMain.Invoke;
    // Without thread data the thread counts as 0, so the shop button stays hidden for any opening
    // threshold above 0.
    const { threadId = 0 } = userData.getUserInfo().threadData ?? {};
    this.$ui._btn_timeMgr.active = threadId >= MainLineManager.setting('principal_open_chapter');
    this.showStage(principalLineData.getPrinciPalLineChapterInfo());
  }

  /**
   * The meaning of the number depends on the command: a stage for the first, a chapter for the
   * second. Other commands are ignored.
   */
  private onSelect(command: string, number: number): void {
    if (command === 'selectBigChapterEvent') this.showStage(number);
    if (command === 'selectChapterEvent') this.showChapters(number);
  }

  private showStage(stage: number): void {
    this.stage = stage;
    this.$ui._stages.$ScrollViewE.initScrollview(stages(stage), 'principalLineChapterItem');
    // showChapters only fills places and removes none, so items of a longer stage would stay
    // behind if the row were not emptied first.
    this.$ui._chapters.destroyAllChildren();
    this.showChapters(chapterToShow(stage));
  }

  private showChapters(selected: number): void {
    const { _chapters, _img_bg } = this.$ui;
    const entries = chaptersOf(this.stage, selected);
    for (const [index, entry] of entries.entries()) this.itemAt(index).setData(entry);
    // If no chapter is selected, the first one lends its background. With no chapters at all the
    // old background stays and the row is hidden.
    const shown = entries.find(({ isSelected }) => isSelected) ?? entries.at(0);
    if (shown) AppMain.Invoke.Loader.changeSpriteFrame(backgroundOf(shown), _img_bg.$Sprite);
    _chapters.active = entries.length > 0;
  }

  private itemAt(index: number): principalLineChapterInfoItem {
    const { _chapters } = this.$ui;
    // An item is made only where there is none yet. This relies on indexes coming in order from 0,
    // because addChild appends at the end.
    if (!_chapters.children[index]) _chapters.addChild(chapterItem());
    return _chapters.children[index].$principalLineChapterInfoItem;
  }

  _onBtn_timeMgrTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(shop, 'Canvas');
  }

  override _onBtnCloseTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_quit');
    openCards(false);
  }
}

const backgroundOf = ({ row }: ChapterEntry) => `$bundleRes/public/bg/${row.chapter_pic}`;

const ribbon = 2019;
const sky = { width: 1700, height: 960 };

export default fullScreen(
  principalLineChapterPrefab,
  {
    title: '6_principalline_10007',
    currencies: [ribbon, Currency.requisition],
    home: true,
    background: box('sky', whole, [picture('_img_bg', '', sky), picture('wrecks', 'ui/cards/wrecks', sky)]),
  },
  [
    list('_stages', { left: 16, top: 96, width: 262, height: 420, cell: stageItem, safe: true }),
    sideDoor('_btn_timeMgr', {
      icon: 'shop',
      key: '1_reversi_10004',
      kinds: Kind.PRINCIPALBACKCHAPTERSHOP,
      screen: shop,
      left: 16,
      bottom: 24,
      width: 256,
      safe: true,
    }),
    row('_chapters', { centerX: 140, centerY: -20, width: 960, height: 520, gap: 12, justify: 'center' }),
  ],
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineChapterPrefab: principalLineChapterPrefab;
  }
}
