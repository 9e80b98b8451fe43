import { uniqBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { shopHelper } from '../../shop/shopHelper';
import { mainLineHelper } from '../state/mainLineHelper';
import type { ChapterRow } from '../tables/principalLineManager';
import { campaignShop, chronoCoin, requisition } from './campaignShop';
import type { CampEntry } from './principalLineShopRightItem';

export interface StageEntry {
  /** Its first chapter. */
  row: ChapterRow;
  camps: CampEntry[];
  isSelected: boolean;
}

/** What the camps of each stage sell to those whom they think well of. */
export class principalLineShopPrefab extends Thor {
  static override readonly className: string = 'principalLineShopPrefab';

  private stages: StageEntry[] = [];

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.PRINCIPALLINECHAPTERINFOITEM, this.onStage, this);
    this.$ui._itemNum1.$itemNum.setData({ id: requisition });
    this.$ui._itemNum2.$itemNum.setData({ id: chronoCoin });
    mainLineHelper.whenLoaded(() => this.open());
    mainLineHelper.setShop(true);
  }

  @isComponentValid
  private open(): void {
    const [chapter = 0] = AppMain.Invoke.mainLineData.getMainLineInfo().threadPro ?? [];
    this.stages = chapter ? AppMain.Invoke.PrincipalLineMgr.stageRows().map(stageEntry) : [];
    this.$ui._stages.parent!.getChildByName('empty')!.active = !this.stages.length;
    if (this.stages.length) this.select(this.stages[0].row);
    // What was bought on an earlier day may be for sale again.
    shopHelper.getshoplist(campaignShop, () => this.showCamps());
  }

  private onStage(command: string, stage: ChapterRow): void {
    if (command === 'updateChapterSelection') this.select(stage);
  }

  private select(stage: ChapterRow): void {
    const chosen = stage.getValFromColName('big_chapter');
    for (const entry of this.stages) entry.isSelected = entry.row.getValFromColName('big_chapter') === chosen;
    this.$ui._stages.$ScrollViewE.initScrollview(this.stages, 'principalLineShopLeftItem');
    this.showCamps();
  }

  @isComponentValid
  private showCamps(): void {
    const stage = this.stages.find(({ isSelected }) => isSelected);
    if (!stage || !shopHelper.getShopInfo(campaignShop)) return;
    this.$ui._camps.$ScrollViewE.initScrollview(stage.camps, 'principalLineShopRightItem');
  }
}

/** With the camps of all its chapters, each once. */
function stageEntry(row: ChapterRow): StageEntry {
  const stage = row.getValFromColName('big_chapter');
  const chapters = rowsOf(AppMain.Invoke.Config, 'principal_renown_chapter', 'big_chapter', stage);
  const camps = chapters.flatMap((chapter) =>
    chapter.getValFromColName('camp_id').map((camp): CampEntry => ({ camp, chapter })),
  );
  return { row, camps: uniqBy(camps, ({ camp }) => camp), isSelected: false };
}
