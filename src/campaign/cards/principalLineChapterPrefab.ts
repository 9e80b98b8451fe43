import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/BattlingDataMgr';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { shop } from '../shop/campaignShop';
import { mainLineHelper } from '../state/mainLineHelper';
import { type ChapterEntry, chaptersOf, chapterToShow, stages } from './chapterStates';
import { openCards } from './openCards';
import { principalLineChapterInfoItem } from './principalLineChapterInfoItem';
import chapterItem from './principalLineChapterInfoItem.layout';

/** The chapters of the story, stage by stage: to go on with, or to play again. */
export class principalLineChapterPrefab extends Thor {
  static override readonly className: string = 'principalLineChapterPrefab';

  private stage = 0;

  override start(): void {
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) return this.scheduleOnce(() => this.close());
    Event.on(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, this.onSelect, this);
    mainLineHelper.whenLoaded(() => this.draw());
  }

  @isComponentValid
  private draw(): void {
    const { principalLineData, MainLineManager, userData } = AppMain.Invoke;
    const { threadId = 0 } = userData.getUserInfo().threadData ?? {};
    this.$ui._btn_timeMgr.active = threadId >= MainLineManager.setting('principal_open_chapter');
    this.showStage(principalLineData.getPrinciPalLineChapterInfo());
  }

  private onSelect(command: string, number: number): void {
    if (command === 'selectBigChapterEvent') this.showStage(number);
    if (command === 'selectChapterEvent') this.showChapters(number);
  }

  private showStage(stage: number): void {
    this.stage = stage;
    this.$ui._stages.$ScrollViewE.initScrollview(stages(stage), 'principalLineChapterItem');
    this.$ui._chapters.destroyAllChildren();
    this.showChapters(chapterToShow(stage));
  }

  private showChapters(selected: number): void {
    const { _chapters, _img_bg } = this.$ui;
    const entries = chaptersOf(this.stage, selected);
    for (const [index, entry] of entries.entries()) this.itemAt(index).setData(entry);
    const shown = entries.find(({ isSelected }) => isSelected) ?? entries.at(0);
    if (shown) AppMain.Invoke.Loader.loadSpriteFrame(backgroundOf(shown), _img_bg.$Sprite);
    _chapters.active = entries.length > 0;
  }

  private itemAt(index: number): principalLineChapterInfoItem {
    const { _chapters } = this.$ui;
    if (!_chapters.children[index]) _chapters.addChild(chapterItem());
    return _chapters.children[index].getComponent(principalLineChapterInfoItem)!;
  }

  _onBtn_timeMgrTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(shop, 'Canvas');
  }

  override _onBtnCloseTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_quit');
    openCards(false);
  }
}

const backgroundOf = ({ row }: ChapterEntry) => `$bundleRes/public/bg/${row.getValFromColName('chapter_pic')}`;

declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineChapterPrefab: principalLineChapterPrefab;
  }
}
