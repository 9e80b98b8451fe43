/*
 * Shows how one camp stands to the player and what it sells in the stage of a given chapter. A
 * CampShopEntry reaches show through DataThor; show fills the head from campView and hands the
 * list one GoodsEntry for each fitting table row. The plus button opens the dialog that raises
 * renown, and a campaign command has the panel drawn anew. The widget at the end names the nodes
 * that show looks up in $ui, so the names must change together.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { type CampaignCommand, EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { iconButton, list, progressBar } from '../../foundation/layout/controls';
import { box, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { campEmblem, campView } from '../camps/campView';
import type { principalLineCampBuyPrefab } from '../camps/principalLineCampBuyPrefab';
import type { ChapterRow } from '../tables/principalLineManager';
import goods from './principalLineShopSmallRightItem';

export interface CampShopEntry {
  camp: number;
  /** A chapter of the stage that is about the camp. */
  chapter: ChapterRow;
}

export interface GoodsEntry {
  row: TableRow<'shopPrincipal'>;
  /** The first one stands below the heading. */
  isFirst: boolean;
}

const buyRenown = 'mainScene/prefabs/principalLinePrefab/principalLineCampBuyPrefab';
const rowHeight = 90;
/**
 * The row's ground is 90 high and sticks to the bottom, so 120 leaves a strip of 30 above it for
 * the heading.
 */
const firstRowHeight = 120;

/** One camp of a stage: what it thinks of the player, and what it sells. */
export class principalLineShopRightItem extends DataThor<CampShopEntry> {
  override start(): void {
    Event.on(EventKeyEnum.switch_principalLine, this.onCampaign, this);
    super.start();
  }

  /**
   * The same event carries other commands, such as 'closeEventUIAnimate' and 'storyWentOn'; the
   * panel lets those pass.
   */
  private onCampaign(command: CampaignCommand): void {
    if (command === 'updatePrincipalLineShopRight') this.updateUI();
  }

  protected override show({ camp }: CampShopEntry): void {
    const { _img_camp, _txt_name, _txt_tier, _txt_value, _bar, _goods } = this.$ui;
    const { renown, most, figure, name, tier, color } = campView(camp);
    AppMain.Invoke.Loader.loadSpriteFrame(campEmblem(camp), _img_camp.$Sprite);
    _txt_name.$i18nLabel.init(name);
    _txt_tier.$i18nLabel.init(tier);
    _txt_tier.$Label.color = color;
    _txt_value.$Label.string = figure;
    // A share of the whole: renown 20 of 150 fills about 0.13 of the bar.
    _bar.$ProgressBar.progress = renown / most;
    const goods = this.goods();
    // The height callback reads the very array that the list was given, so an index means the same
    // entry to both.
    _goods.$ScrollViewE.initScrollview(goods, 'principalLineShopSmallRightItem', (index) =>
      goods[index].isFirst ? firstRowHeight : rowHeight,
    );
  }

  private goods(): GoodsEntry[] {
    const { chapter, camp } = this.content;
    const stage = chapter.big_chapter;
    // The index is taken after the filter, so 0 is the first row of this camp and not of the
    // table; otherwise most panels would lack their heading.
    return rowsOf(AppMain.Invoke.Config, 'shopPrincipal', 'big_chapter', stage)
      .filter((row) => row.renown[0] === camp)
      .map((row, index) => ({ row, isFirst: !index }));
  }

  _onBtnAddTouchEnd(): void {
    const { chapter, camp } = this.content;
    const { renown, most } = campView(camp);
    // With the renown at its top, say 150 of 150, a notice takes the place of the dialog.
    if (renown >= most) return TooltipText.i18nShow('1_handbook_100035');
    // The dialog is given the camp's place within the chapter's camp_id, not the camp's own
    // number: in [3, 5], camp 5 stands at 1.
    const position = chapter.camp_id.indexOf(camp);
    openPopup<principalLineCampBuyPrefab>(buyRenown, chapter, position);
  }
}

export default widget(principalLineShopRightItem, 424, 565, [
  framed('ground', 'ui/panel', whole),
  box('head', { left: 0, right: 0, top: 0, height: 92 }, [
    picture('_img_camp', '', { left: 14, width: 66, height: 66 }),
    text('_txt_name', { left: 94, top: 12, width: 152, size: 22, bold: true }),
    text('_txt_tier', { left: 250, top: 14, width: 100, size: 18, weight: 600 }),
    progressBar('_bar', { left: 94, bottom: 20, width: 150, height: 10 }),
    text('_txt_value', { left: 254, bottom: 13, width: 92, size: 18, bold: true }),
    iconButton('_btnAdd', 'ui/icon/plus', { right: 14, width: 52, height: 52, size: 22 }),
  ]),
  list('_goods', { left: 8, right: 8, top: 92, bottom: 8, gap: 6, cell: goods, stretch: true }),
]);
