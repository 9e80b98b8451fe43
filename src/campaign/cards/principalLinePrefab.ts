/*
 * Runs the campaign screen around the card stack. Once the story state is loaded, draw sets the
 * page, lets the stack deal its cards and fills the header; later the stack reports movement, its
 * end and an opened card through three callbacks. The store is shared with the stack: its focus is
 * the thread the player has reached, its pageNum the page being looked at, and the header compares
 * the two. After an event, stay, catchUp or moveOn decides whether the cards are redrawn, dealt
 * anew or turned on to the next thread.
 */
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { assets } from '../../engine/assets/assets';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { type CampaignCommand, EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { openPopupOr } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { CampaignScreen } from '../CampaignScreen';
import { shop } from '../shop/campaignShop';
import { highWave } from '../state/campaignDots';
import type { MainEventResult } from '../state/eventOutcome';
import { mainLineHelper } from '../state/mainLineHelper';
import { slots } from '../tables/storyEvents';
import type { CardFace } from './cardFace';
import { openChapterList } from './openCards';
import type { OpenedCard } from './principalLineEventPrefab';

const folder = 'mainScene/prefabs/principalLinePrefab/';
export const growthRoad = 'mainScene/prefabs/torvikRoad/torvikRoad';
const gauge = `${folder}principalLineSpaceTimePrefab`;
const eventPanel = `${folder}principalLineEventPrefab`;
const chapterPassed = `${folder}principalLinePassChapterPrefab`;
const firstTopUp = 'mainScene/prefabs/ActivityPrefab/firstPay/firstPay';

export const campRows = 4;
const backgrounds = '$bundleRes/public/bg/';
const waveColor = '#a877e8';
/** How far the wrecks drift while a page turns. */
const drift = 19;
/** The first thread after the first chapter; there a newcomer hears of the first top-up. */
const secondChapter = 2;

/** The campaign as a stack of cards: the chapter, its camps, and the ways that lead on. */
export class principalLinePrefab extends CampaignScreen {
  /** The player's, as the cards know it. */
  private level = 0;

  override start(): void {
    super.start();
    // A battle that the player has left runs on: that one first.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) return this.scheduleOnce(() => this.close());
    // The callbacks must be in place before draw, since dealing ends with onSettled.
    const { $principalLineItemTouch } = this.$ui._stack;
    $principalLineItemTouch.onOpen = (face, card) => this.openEvent(face, card);
    $principalLineItemTouch.onMove = (page) => {
      // The page is a fraction while the stack moves, so the wrecks glide along: page 1.5 puts
      // them at -28.5, page 3 at -57.
      this.$ui._wrecks.y = -page * drift;
    };
    $principalLineItemTouch.onSettled = () => {
      // While an event runs the page stays, though the story may have gone on already.
      if (AppMain.Invoke.mainLineData.getStartWayAllowState()) this.showHeader();
    };
    Event.on(EventKeyEnum.change_userData, this.onUserData, this);
    mainLineHelper.whenLoaded(() => this.draw());
  }

  override onDestroy(): void {
    super.onDestroy();
    // A replay ends with the screen, however it is left.
    this.store.setBackChapterState(false);
  }

  private get store() {
    return AppMain.Invoke.principalLineData;
  }

  private get threadId(): number {
    return this.store.getFocus().threadId;
  }

  /** The chapter in which the player stands, at his page. */
  @isComponentValid
  private draw(): void {
    // Without a thread the parts stay hidden, as the layout made them.
    if (!this.threadId) return;
    this.level = AppMain.Invoke.userData.getLevel();
    // deal starts from the store's pageNum, so the page data is reset and fetched before it.
    this.store.resetPageNumData();
    this.store.getPageNumData();
    const { _stack, _txt_name_lb, _img_bar } = this.$ui;
    for (const part of [_stack, _txt_name_lb, _img_bar]) part.active = true;
    _stack.$principalLineItemTouch.deal();
    // The stack settles only 0.8 seconds after the deal begins; the header does not wait for that.
    this.showHeader();
    // Ready when a card is tapped.
    AppMain.Invoke.Loader.loadPrefab(eventPanel);
  }

  // ---- around the stack

  private showHeader(): void {
    this.showChapter();
    this.showCamps();
    this.showWaves();
    this.showWays();
  }

  private showChapter(): void {
    const { Loader, PrincipalLineMgr, i18n } = AppMain.Invoke;
    const { chapterData, pageNum } = this.store;
    // Name, background and progress belong to the thread the player has reached, even while he
    // looks at another page; pageNum only decides between title and back button.
    const page = this.store.getFocusPage();
    const row = chapterData[page];
    const chapter = row.chapter;
    const name = i18n._getLabel(PrincipalLineMgr.GetChapterName(chapter, row.lev), ['']).trim();
    const { _img_chapterBg, _txt_name_lb, _img_bar, _img_title_name, _txt_explain, _btn_back } = this.$ui;
    Loader.changeSpriteFrame(backgrounds + row.lev_pic, _img_chapterBg.$Sprite);
    // Pages count from 0: page 4 of 20 reads (5/20) and fills a quarter of the bar.
    const progress = `(${page + 1}/${chapterData.length})`;
    if (chapter) _txt_name_lb.$i18nLabel.init('6_principalLine_10017', [chapter, name, progress]);
    else _txt_name_lb.$i18nLabel.init('6_principalLine_10015', ['LAN.6_principalLine_10016', name, progress]);
    _img_bar.$ProgressBar.progress = (page + 1) / chapterData.length;
    this.$ui._txt_replay.active = this.store.getBackChapterState();
    const isHere = pageNum === page;
    const title = PrincipalLineMgr.GetChapterText(chapter, row.lev);
    const hasTitle = isHere && Boolean(title);
    _btn_back.active = !isHere;
    // Has to be read before active is set below. The text slides in only when the title appears,
    // not at every refresh of the header.
    const isNew = hasTitle && !_img_title_name.active;
    _img_title_name.active = hasTitle;
    if (isNew) comeFromRight(_txt_explain);
    _txt_explain.$i18nLabel.init(title);
  }

  private showCamps(): void {
    const { PrincipalLineMgr, Config } = AppMain.Invoke;
    const [chapter = 0] = PrincipalLineMgr.GetChapterLev(this.threadId) ?? [];
    const { campMap = {} } = this.store.getPrincipalLineInfo();
    const camps = PrincipalLineMgr.GetChapterCamps(chapter);
    this.$ui._layout_campList.active = Boolean(
      Config.getRowAttr('principal_chapter', 'id', this.threadId, 'is_show_camp', true),
    );
    for (let place = 0; place < campRows; place++) {
      const row = this.$ui[`_reversiCampItem${place}`];
      // With three camps the fourth row is hidden; camps beyond campRows get no row. A camp
      // without an entry in campMap counts as 0.
      row.active = place < camps.length;
      const id = camps[place];
      if (id) row.$principalLineCampItem.setData({ id, value: campMap[id] ?? 0 });
    }
  }

  private showWaves(): void {
    const { MainLineManager } = AppMain.Invoke;
    const [chapter = 0] = MainLineManager.GetChapterLev(this.threadId) ?? [];
    const { _btn_spaceTime, _txt_spaceTime, _ring } = this.$ui;
    const { waveValue = 0 } = this.store.getPrincipalLineInfo();
    // Reaching highWave exactly already counts as high: red ring and pulse.
    const isHigh = waveValue >= highWave;
    _btn_spaceTime.active = chapter >= MainLineManager.setting('open_wave_chapter');
    _txt_spaceTime.$UpdateLabelValue.value = waveValue;
    _ring.$Sprite.color = isHigh ? color.red : waveColor;
    // The pulse is endless and the value may have fallen since; stopping it and restoring the
    // opacity returns the ring to a steady state.
    tweens.stop(_ring);
    _ring.opacity = 255;
    // The fill runs on the sprite, the pulse on the node. If wave_max were 200, a value of 50
    // would fill a quarter.
    tween(_ring.$Sprite)
      .to(0.3, { fillRange: waveValue / MainLineManager.setting('wave_max') })
      .start();
    if (isHigh) tween(_ring).to(0.6, { opacity: 110 }, 'sineInOut').to(0.6, { opacity: 255 }).forever().start();
  }

  private showWays(): void {
    const { MainLineManager, userData } = AppMain.Invoke;
    const { threadId = 0 } = userData.getUserInfo().threadData ?? {};
    // The bounds differ: the shop shows from its thread on, the chapter choice only after its
    // thread has been passed. Both use the thread in the user's own data, not the focus, and a
    // missing one counts as 0.
    this.$ui._btn_timeMgr.active = threadId >= MainLineManager.setting('principal_open_chapter');
    this.$ui._btn_chapterSel.active = threadId > MainLineManager.setting('choose_chapter_id');
  }

  // ---- an event

  private openEvent(face: CardFace, card: Node): void {
    // By now the stack has marked itself busy and is fading its cards out; without restoring them
    // it would go on ignoring touches.
    if (!AppMain.Invoke.mainLineData.getStartWayAllowState()) return this.restoreCards();
    mainLineHelper.setProgress(true);
    // The card's origin goes through world coordinates into those of this screen, because the card
    // sits inside a moved and scaled layer.
    const { x, y } = this.node.fromWorld(card.toWorld({ x: 0, y: 0 }));
    const data: OpenedCard = { face, from: { x, y } };
    openPopupOr(mainLineHelper.leaveEvent, eventPanel, data);
  }

  private restoreCards(): void {
    this.$ui._stack.$principalLineItemTouch.restore();
  }

  protected override onCampaign(command: CampaignCommand, outcome?: unknown, isShown?: boolean): void {
    super.onCampaign(command, outcome, isShown);
    if (command === 'closeEventUIAnimate') this.restoreCards();
    if (command === 'updateSpaceTime') this.showWaves();
    if (command === 'updatePrincipalLineShopRight') this.onRenownBought();
  }

  /** It may have opened other events. */
  private onRenownBought(): void {
    this.showHeader();
    // A redraw reads all faces anew but keeps the page and plays no deal.
    this.$ui._stack.$principalLineItemTouch.redraw();
  }

  /** Who has grown in the meantime, by a reward or a task, may be strong enough for this stop now. */
  private onUserData(): void {
    const level = AppMain.Invoke.userData.getLevel();
    // A level of 0 means that draw has not run yet, so there are no cards to refresh. An unchanged
    // level is left alone, as user data changes for other reasons too.
    if (!this.level || level === this.level) return;
    this.level = level;
    this.$ui._stack.$principalLineItemTouch.redraw();
  }

  protected override stay(): void {
    this.$ui._stack.$principalLineItemTouch.redraw();
    this.tellOfHiddenEvent();
  }

  protected override catchUp(): void {
    // Its event may have gone with the thread; then the cards come back.
    const panel = AppMain.Invoke.Loader.findPrefabNode(eventPanel);
    // The panel has to be gone and the event left before draw deals the cards of the new thread.
    if (panel) {
      panel.destroy();
      mainLineHelper.leaveEvent();
    }
    this.draw();
  }

  protected override moveOn(outcome: MainEventResult): void {
    // Checked first: the end of a replay goes to the chapter list even if the outcome also names a
    // next chapter.
    if (outcome.bReplayEnd) {
      this.store.setBackChapterState(false);
      return openChapterList();
    }
    if (outcome.chapterNext) return this.passChapter(outcome);
    // goOn moves pageNum to the focus at once, though the cards still turn. The header after it
    // therefore shows the title; the other way round it would bring up the back button for a page
    // already left.
    this.$ui._stack.$principalLineItemTouch.goOn();
    this.showHeader();
    this.tellOfHiddenEvent();
  }

  private passChapter(outcome: MainEventResult): void {
    // The new chapter is not drawn here but in this callback, so the cards of the old one stay
    // behind the popup.
    const onClose = () => this.beginChapter();
    openPopupOr(onClose, chapterPassed, outcome, onClose);
  }

  @isComponentValid
  private beginChapter(): void {
    // Drawn before the guide is told, so that the guide finds the new cards in place.
    this.draw();
    Event.emit(EventKeyEnum.GUIDEPRINCIPALLINENEXTCHAPTER);
    this.scheduleOnce(() => this.offerFirstTopUp(), 0.5);
    this.tellOfHiddenEvent();
  }

  private offerFirstTopUp(): void {
    const [chapter, lev] = AppMain.Invoke.MainLineManager.GetChapterLev(this.threadId) ?? [];
    const { fristRechargeData: tiers } = AppMain.Invoke.userData.getUserInfo();
    // Both entries, 1 and 2, must be set to end the offer; with only one of them it still comes.
    const isOpen = UnlockManager.getInstance().isUnlockByCfgId(Feature.firstTopUp) && !(tiers?.[1] && tiers[2]);
    // Only the first level of that chapter qualifies, and only if the prefab exists.
    if (chapter !== secondChapter || lev !== 1 || !isOpen || !assets.hasPrefab(firstTopUp)) return;
    AppMain.Invoke.Loader.loadPrefab(firstTopUp, 'Canvas');
  }

  private tellOfHiddenEvent(): void {
    this.scheduleOnce(() => {
      const { PrincipalLineMgr } = AppMain.Invoke;
      // The thread is read when the second is over, not when the call was made, so the notice fits
      // the thread reached by then.
      const events = slots.map((slot) => PrincipalLineMgr.GetEvent(this.threadId, slot));
      // One slot is enough, but all its checks must hold: [true, false] does not count.
      if (!events.some((event) => PrincipalLineMgr.isChkTiggerEvent(event).every(Boolean))) return;
      TooltipText.i18nShow('1_reversi_10034');
      AppMain.Invoke.AudioMgr.playSound('principalNewEvent');
    }, 1);
  }

  // ---- ways that lead on

  _onBtn_chapterSelTouchEnd(): void {
    openChapterList();
  }

  _onBtn_timeMgrTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(shop, 'Canvas');
  }

  _onBtn_spaceTimeTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(gauge, 'Canvas');
  }

  _onNodeTorvikRoadTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(growthRoad, 'TopFullScreen');
  }

  _onBtn_backTouchEnd(): void {
    // The turn takes 0.1 seconds a page and at least 0.25, so ten pages take one second.
    this.$ui._stack.$principalLineItemTouch.turnBack();
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('1_reversi_10005', 'principal_tips');
  }
}

function comeFromRight(node: Node): void {
  tweens.stop(node);
  // The resting place is read before the shift: a node at 0 jumps to 300 and slides back to 0.
  const { x } = node;
  node.x += 300;
  tween(node).to(0.3, { x }, 'cubicOut').start();
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLinePrefab: principalLinePrefab;
  }
}
