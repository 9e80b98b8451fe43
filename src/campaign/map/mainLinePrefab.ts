import { AppMain } from '../../foundation/AppMain';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { CampaignScreen } from '../CampaignScreen';
import type { MainEventResult } from '../eventOutcome';
import { mainLineHelper } from '../mainLineHelper';

export const shop = 'mainScene/prefabs/principalLinePrefab/principalLineShopPrefab';

/** The campaign: the map of the chapter, and what its next stop offers. */
export class mainLinePrefab extends CampaignScreen {
  static override readonly className: string = 'mainLinePrefab';

  override start(): void {
    super.start();
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnReversi');
    mainLineHelper.whenLoaded(() => this.showChapter());
  }

  override onDestroy(): void {
    super.onDestroy();
    AppMain.Invoke.mainLineData.setBackChapterState(false);
  }

  /** The chapter in which the player stands. */
  @isComponentValid
  private showChapter(): void {
    const { mainLineData } = AppMain.Invoke;
    const place = mainLineData.GetChapterLev(mainLineData.getFocus().threadId);
    if (place) this.$ui._map.$chapterMap.draw(place[0]);
    this.showPanels();
  }

  private showPanels(): void {
    const { mainLineData, Config } = AppMain.Invoke;
    const { _top, _event } = this.$ui;
    const { threadId } = mainLineData.getFocus();
    const showsCamps = Config.getRowAttr('principal_chapter', 'id', threadId, 'is_show_camp', true);
    _top.active = mainLineData.getBackChapterState() || Boolean(showsCamps);
    _top.$mainLineTopPrefab.updateUI();
    _event.$mainLineEventPrefab.initUI();
  }

  protected override stay(): void {
    this.showPanels();
  }

  protected override catchUp(): void {
    this.showChapter();
  }

  protected override moveOn({ chapterNext }: MainEventResult): void {
    if (chapterNext) return this.showChapter();
    this.$ui._map.$chapterMap.advance(() => {
      this.showPanels();
      slideIn(this.$ui._event, { x: this.$ui._event.width });
    });
  }
}
