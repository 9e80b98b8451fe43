/*
 * Shows the result after a piece has risen: the old and new level, up to two attributes counting
 * up, and the random attributes or traits that came with the rise. equipStrongPrefab opens it with
 * the record before and after, and everything gained is worked out by comparing the two.
 */
import { toSnakeCase } from '../../data/attributes/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, placed, row, text } from '../../foundation/layout/pieces';
import { resultBand } from '../../foundation/layout/resultBand';
import { Achievement } from '../../foundation/ui/Achievement';
import itemIcon from '../../home/items/itemIconPrefab';
import type { AttrEntry } from '../../net/protocol';
import cardUpText from '../../units/rise/card_up_text';
import type { EquipRecord } from '../equipData';
import { attributeText } from '../pieces/attributeText';

/**
 * The keys have to match the object that equipStrongPrefab hands to openPopup.
 */
interface Strengthened {
  old_property: AttrEntry[];
  new_property: AttrEntry[];
  old_info: EquipRecord;
  new_info: EquipRecord;
}

/** A piece of equipment has reached another level: what it gained, and what has opened. */
export class equip_strong_success extends Achievement<Strengthened> {
  protected override show({ old_property, new_property, old_info, new_info }: Strengthened): void {
    const { $ui } = this;
    $ui._icon.$itemIconPrefab.setItemId(new_info.id);
    $ui._label1.$Label.string = `+${old_info.strong}`;
    $ui._label2.$Label.string = `+${new_info.strong}`;
    this.pop($ui._label2, 0.15);
    // There are two rows, so a third attribute wouldn't show, and a row without an entry is
    // hidden.
    for (const index of [0, 1]) {
      const row = $ui[`_card_up_text${index + 1}`];
      const entry = new_property[index];
      row.active = Boolean(entry);
      if (!entry) continue;
      // Old and new are paired by index; an attribute that wasn't there before counts up from 0.
      const before = old_property[index]?.value ?? 0;
      row.$card_up_text.setData({ attr: toSnakeCase(entry.id), before, after: entry.value, isCounting: true });
    }
    // Takes what was added at the end: with 1 random attribute before and 2 now, slice(1) leaves
    // the second. This relies on new entries being appended and the old ones keeping their places.
    const attributes = new_info.randomAttr.slice(old_info.randomAttr.length).map(attributeText);
    const traits = new_info.skill.slice(old_info.skill.length).map(traitName);
    $ui._tips.active = attributes.length + traits.length > 0;
    // One trait is enough to decide the heading, even when attributes have opened as well. The
    // line beside it names both kinds, attributes first.
    $ui._word.$i18nLabel.init(traits.length ? 'ui_equipOpened' : '2_10098');
    $ui._unlocked.$i18nLabel.showPlain([...attributes, ...traits].join('  '));
  }
}

function traitName(skill: number): string {
  // The config holds a label key and not the name itself, hence the second step through i18nMgr.
  return i18nMgr._getLabel(AppMain.Invoke.Config.getRowAttr('equip_skill_desc', 'id', skill, 'name') ?? '');
}

export default resultBand(
  equip_strong_success,
  '2_10097',
  370,
  [
    box('piece', { centerX: -300, width: 260, height: 340 }, [
      picture('glow', 'ui/glow', { width: 420, height: 420, color: color.amber, opacity: 120 }),
      placed('_icon', itemIcon, { width: 170, height: 170 }),
    ]),
    row('levels', { centerX: 120, top: 44, width: 500, height: 60, gap: 18, justify: 'center' }, [
      text('_label1', { size: 32, weight: 600, color: color.dim }),
      picture('arrow', 'ui/next', { width: 14, height: 22, color: color.amber }),
      text('_label2', { size: 50, bold: true, color: color.amber }),
    ]),
    placed('_card_up_text1', cardUpText, { centerX: 120, top: 124 }),
    placed('_card_up_text2', cardUpText, { centerX: 120, top: 176 }),
    framed('_tips', 'ui/panelAmber', { centerX: 120, top: 238, width: 500, height: 56 }, [
      text('_word', { size: 18, weight: 600, left: 18, width: 200, color: color.amber }),
      text('_unlocked', { size: 20, bold: true, right: 18, width: 260 }),
    ]),
  ],
  // Below the place where the unit's new power shows.
  { centerY: -102 },
);
