/*
 * Lists a unit's attributes in a popup that closes on touch. The keys of `propertyShowData` set
 * the order, and each key's index leads to the row of that number in the layout below.
 */
import { toCamelCase, unitAttributes } from '../../data/attributes/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, grid, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../power/HeroCalculator';

/** Every attribute of a unit. */
export class torvikHeroAttrPrefab extends DataThor<HeroRecord> {
  protected override show({ attr = {} }: HeroRecord): void {
    const { Loader, PropertyMgr } = AppMain.Invoke;
    Object.keys(PropertyMgr.propertyShowData).forEach((key, index) => {
      const row = this.$ui[`_txt_lkey${index}`];
      // Rows start inactive, so those beyond the last key stay hidden.
      row.active = true;
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(key), this.$ui[`_icon${index}`].$Sprite);
      this.$ui[`_name${index}`].$i18nLabel.init('1_cardChipCompound_10056', [
        `LAN.${PropertyMgr.getPropertyText(key)}`,
      ]);
      // The attributes are stored under camel-case names, hence the conversion; one that the unit
      // lacks is shown from 0.
      this.$ui[`_value${index}`].$Label.string = PropertyMgr.shownShare(key, attr[toCamelCase(key)] ?? 0);
    });
  }

  _onTouchEnd(): void {
    this.close();
  }
}

/**
 * Rows are counted by `unitAttributes` but filled by `propertyShowData`, so each key there needs a
 * row of its index. The note comes last in the same grid and is visible from the start.
 */
export default screen(torvikHeroAttrPrefab, [
  popup('6_torvik_10019', { width: 760, height: 540 }, [
    grid('rows', { ...whole, gap: 6 }, [
      ...unitAttributes.map((_, index) =>
        framed(`_txt_lkey${index}`, 'ui/row', { width: 352, height: 39, active: false }, [
          picture(`_icon${index}`, '', { left: 10, width: 24, height: 24 }),
          text(`_name${index}`, { size: 17, color: color.dim, left: 44, width: 190 }),
          text(`_value${index}`, { size: 19, bold: true, right: 14, width: 100 }),
        ]),
      ),
      text('note', { key: 'ui_attributesNote', size: 16, width: 352, height: 39, flow: 'fit', color: color.dim }),
    ]),
  ]),
]);
