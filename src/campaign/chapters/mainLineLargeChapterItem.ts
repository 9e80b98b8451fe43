/*
 * Shows which big chapter a chapter belongs to, on the card at the left of the chapter bar.
 * mainLineChapterPrefab calls setData with the chapter number, and show looks up its row in
 * principal_renown_chapter, from which the number, the name, the planet and the camp signs all
 * come.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { clipped, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { markCamps } from '../camps/campView';

const camps = '$bundleRes/public/img/mainLine/img_camp_w';
const planet = 'mainScene/img/mainLinePrefab/mainLineChapterBg/img_chapter';

/** The part of the story to which the chapter on the map belongs. */
export class mainLineLargeChapterItem extends DataThor<number> {
  protected override show(chapter: number): void {
    const { Config, Loader } = AppMain.Invoke;
    const row = Config.get('principal_renown_chapter')?.getRowFromColName('chapter', chapter);
    // Without the table or the row the card keeps what it showed before.
    if (!row) return;
    const stage = row.big_chapter;
    this.$ui._txt_stage.$i18nLabel.init('6_mainLine_10051', [stage]);
    this.$ui._txt_name.$i18nLabel.init(row.big_chapter_name);
    // The number is the end of the file name: big chapter 2 loads the path that ends in
    // img_chapter2.
    Loader.loadSpriteFrame(planet + stage, this.$ui._img_planet.$Sprite);
    const signs = [this.$ui._img_camp0, this.$ui._img_camp1];
    markCamps(signs, row.camp_id, (camp) => `${camps}${camp}`);
  }
}

const camp = (place: 0 | 1) =>
  picture(`_img_camp${place}`, '', { right: 8 + (1 - place) * 22, top: 8, width: 20, height: 20, opacity: 200 });

export default widget(mainLineLargeChapterItem, 156, 64, [
  framed('plate', 'ui/panel', whole, [
    clipped('window', { left: 2, right: 2, top: 2, bottom: 2 }, [
      picture('_img_planet', '', { right: 4, width: 76, height: 76, opacity: 130 }),
    ]),
    text('_txt_stage', { left: 12, top: 8, width: 84, size: 16, bold: true, color: color.amber }),
    camp(0),
    camp(1),
    text('_txt_name', { left: 12, right: 8, bottom: 9, size: 18, bold: true }),
  ]),
]);

/**
 * Merges the class into ComponentNames for the type checker only; mainLineChapterPrefab reaches
 * the component as $mainLineLargeChapterItem on its node _stage.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    mainLineLargeChapterItem: mainLineLargeChapterItem;
  }
}
