import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { markCamps } from '../camps/campView';

const camps = '$bundleRes/public/img/mainLine/img_camp_w';
const planet = 'mainScene/img/mainLinePrefab/mainLineChapterBg/img_chapter';

/** The part of the story to which the chapter on the map belongs. */
export class mainLineLargeChapterItem extends DataThor<number> {
  static override readonly className: string = 'mainLineLargeChapterItem';

  protected override show(chapter: number): void {
    const { Config, Loader } = AppMain.Invoke;
    const row = Config.get('principal_renown_chapter')?.getRowFromColName('chapter', chapter);
    if (!row) return;
    const stage = row.getValFromColName('big_chapter');
    this.$ui._txt_stage.$i18nLabel.init('6_mainLine_10051', [stage]);
    this.$ui._txt_name.$i18nLabel.init(row.getValFromColName('big_chapter_name'));
    Loader.loadSpriteFrame(planet + stage, this.$ui._img_planet.$Sprite);
    const signs = [this.$ui._img_camp0, this.$ui._img_camp1];
    markCamps(signs, row.getValFromColName('camp_id'), (camp) => `${camps}${camp}`);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineLargeChapterItem: mainLineLargeChapterItem;
  }
}
