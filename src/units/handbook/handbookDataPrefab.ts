import { AppMain } from '../../foundation/AppMain';
import { scrollArea } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, column, framed, picture, row, screen, text, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** The lines in the order in which the table names their texts. */
const lines = [
  '_txt_number',
  '_txt_introduce',
  '_groupText',
  '_heightText',
  '_weightText',
  '_outputText',
  '_armamentText',
];

/** Who built a type of unit, how large it is, and what people tell about it. */
export class handbookDataPrefab extends DataThor<number> {
  protected override show(heroId: number): void {
    const { Card, Config, Loader } = AppMain.Invoke;
    const { _img_logoProduct, _txt_title, _scroll } = this.$ui;
    const row = Config.get('heroIndex')?.getRowFromColName('id', heroId);
    const facts = row?.desctext.split(',') ?? [];
    Loader.loadSpriteFrame(`$bundleRes/public/productLogo/${row?.icon}`, _img_logoProduct.$Sprite);
    _txt_title.$i18nLabel.init(Card.GetNameById(heroId));
    lines.forEach((name, index) => {
      this.$ui[name].$i18nLabel.init(facts[index] ?? '');
    });
    _scroll.$ScrollView.scrollToTop();
  }
}

const width = 412;
// On a phone the last one still stands above the edge.
const factHeight = 46;

/** One fact in a well of its own, under its name. */
const fact = (name: string, key: string, size = width) =>
  framed(name, 'ui/well', { width: size, height: factHeight }, [
    heading(key, { left: 14, right: 10, top: 3 }),
    text(`${name}Text`, { size: 18, weight: 600, left: 14, right: 10, bottom: 2 }),
  ]);

export default screen(handbookDataPrefab, [
  scrollArea(
    '_scroll',
    whole,
    column('_item', { width, gap: 6, fit: true, align: 'start' }, [
      box('maker', { width, height: 56 }, [
        picture('_img_logoProduct', '', { left: 0, width: 56, height: 56 }),
        text('_txt_number', { size: 16, weight: 600, left: 72, right: 0, top: 2, color: color.cyan, spacing: 2 }),
        text('_txt_title', { size: 26, bold: true, left: 72, right: 0, top: 22 }),
      ]),
      heading('1_handbook_100005', { width, align: 'left' }),
      text('_txt_introduce', { width, size: 18, flow: 'wrap', align: 'left' }),
      // Twice the gap before the facts.
      box('space', { width, height: 0 }),
      fact('_group', '1_handbook_100006'),
      row('sizes', { width, height: factHeight, gap: 8 }, [
        fact('_height', '1_handbook_100007', 202),
        fact('_weight', '1_handbook_100008', 202),
      ]),
      fact('_output', '1_handbook_100009'),
      fact('_armament', '1_handbook_100010'),
    ]),
  ),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    handbookDataPrefab: handbookDataPrefab;
  }
}
