/*
 * Runs the campaign shop: stages at the left, and the camps of the selected one at the right. Once
 * the campaign data is loaded, open builds the stage entries and selects the first, and then asks
 * for the current shop list. A press on a stage cell comes back as an event and ends in select
 * too. The camps need both a selected stage and the shop's data, so showCamps is called after
 * either arrives.
 */
import { uniqBy } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { emptyNote, list, popup } from '../../foundation/layout/controls';
import { placed, row, screen } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import itemNum from '../../home/items/itemNum';
import { ShopId } from '../../shop/ShopId';
import { shopHelper } from '../../shop/shopHelper';
import { mainLineHelper } from '../state/mainLineHelper';
import type { ChapterRow } from '../tables/principalLineManager';
import stage from './principalLineShopLeftItem';
import camp, { type CampShopEntry } from './principalLineShopRightItem';

export interface StageEntry {
  /** Its first chapter. */
  row: ChapterRow;
  /**
   * Each camp comes with the chapter through which it entered the stage.
   */
  camps: CampShopEntry[];
  isSelected: boolean;
}

/** What the camps of each stage sell to those whom they think well of. */
export class principalLineShopPrefab extends Thor {
  /**
   * The entries last as long as the screen; select only changes their isSelected and passes the
   * same objects to the list again.
   */
  private stages: StageEntry[] = [];

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, this.onStage, this);
    this.$ui._itemNum1.$itemNum.setData({ id: Currency.requisition });
    this.$ui._itemNum2.$itemNum.setData({ id: Currency.chronoCoin });
    mainLineHelper.whenLoaded(() => this.open());
    mainLineHelper.setShop(true);
  }

  @isComponentValid
  private open(): void {
    // Without progress the chapter is 0, the stage list stays empty and the note is shown in its
    // place.
    const [chapter = 0] = AppMain.Invoke.mainLineData.getMainLineInfo().threadPro ?? [];
    this.stages = chapter ? AppMain.Invoke.PrincipalLineMgr.stageRows().map(stageEntry) : [];
    this.$ui._stages.parent!.getChildByName('empty')!.active = !this.stages.length;
    // The first stage is chosen at once, so shop data that is already there shows without waiting
    // for the request below.
    if (this.stages.length) this.select(this.stages[0].row);
    // What was bought on an earlier day may be for sale again.
    shopHelper.getshoplist(ShopId.campaign, () => this.showCamps());
  }

  private onStage(command: string, stage: ChapterRow): void {
    if (command === 'updateChapterSelection') this.select(stage);
  }

  private select(stage: ChapterRow): void {
    const chosen = stage.big_chapter;
    // Compares stage numbers and not row objects, so exactly the entries of the chosen stage are
    // marked and all others cleared.
    for (const entry of this.stages) entry.isSelected = entry.row.big_chapter === chosen;
    this.$ui._stages.$ScrollViewE.initScrollview(this.stages, 'principalLineShopLeftItem');
    this.showCamps();
  }

  /**
   * Also runs as the callback of the shop request, which may come back after the popup was closed.
   */
  @isComponentValid
  private showCamps(): void {
    const stage = this.stages.find(({ isSelected }) => isSelected);
    // Called too early, it simply leaves the list alone; the callback of the shop request calls it
    // again.
    if (!stage || !shopHelper.getShopInfo(ShopId.campaign)) return;
    this.$ui._camps.$ScrollViewE.initScrollview(stage.camps, 'principalLineShopRightItem');
  }
}

/** With the camps of all its chapters, each once. */
function stageEntry(row: ChapterRow): StageEntry {
  // Chapters are gathered by their big_chapter, and uniqBy keeps the first entry of each camp. If
  // the first chapter has camps 1 and 2 and the second has 2 and 3, the result is 1 and 2 with the
  // first chapter and 3 with the second.
  const stage = row.big_chapter;
  const chapters = rowsOf(AppMain.Invoke.Config, 'principal_renown_chapter', 'big_chapter', stage);
  const camps = chapters.flatMap((chapter) => chapter.camp_id.map((camp): CampShopEntry => ({ camp, chapter })));
  return { row, camps: uniqBy(camps, ({ camp }) => camp), isSelected: false };
}

/**
 * The lists here take their cells from the imported stage and camp layouts, while select and
 * showCamps name the matching components when they fill them.
 */
export default screen(principalLineShopPrefab, [
  popup('1_reversi_10004', { width: 1240, height: 650 }, [
    // In the title strip.
    row('purse', { right: 44, top: -56, width: 320, height: 36, gap: 8, justify: 'end' }, [
      placed('_itemNum1', itemNum),
      placed('_itemNum2', itemNum),
    ]),
    list('_stages', { left: 0, width: 232, top: 0, bottom: 0, cell: stage }),
    list('_camps', { left: 244, right: 0, top: 0, bottom: 0, cell: camp, horizontal: true }),
    emptyNote('shop_afterPrologue', 'ui/icon/shop'),
  ]),
]);
