/*
 * Shows one support robot in a popup: picture, name, stars and level in the head, then role,
 * power, attack and its skill. The entry is the one the tapped row holds, handed over through
 * DataThor to show. Names and pictures come from the config by the robot's id, attack and power
 * from reinforceHelper, and showSkill fills the texts that depend on the skill tables.
 */
import { SkillWords } from '../../equipment/robots/pieces/SkillWords';
import { reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  has,
  type Piece,
  picture,
  placed,
  richText,
  screen,
  type TextLook,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { starRow } from '../../units/pieces/starRow';
import type { RobotWithPower } from './battleCfgCarrierSupport';

/** What a support robot can do. */
export class battleCfgCarrierSupportDetail extends DataThor<RobotWithPower> {
  protected override show(robot: RobotWithPower): void {
    const { $ui } = this;
    const { id, lev, star, line } = robot;
    const { Bag, Card, Config, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${line.quality}`, $ui._imgQuality.$Sprite);
    // An item row may name a picture of its own; if it gives null or undefined, the id serves as
    // the picture's name.
    const img = Config.getRowAttr('item', 'id', id, 'img', true) ?? id;
    Loader.loadSpriteFrame(`$bundleRes/public/itemIcon/${img}`, $ui._imgIcon.$Sprite);
    $ui._stars.$starsPrefab.setStar(star);
    $ui._labName.$i18nLabel.init(Card.GetNameById(id));
    $ui._labName.$Label.color = Bag.GetColorValueById(id);
    $ui._labLv.$i18nLabel.init('4_reinforce46', [lev]);
    $ui._labRole.$i18nLabel.init(Card.GetLocationById(id));
    $ui._labAttack.$i18nLabel.init('4_reinforce47', [Math.floor(reinforceHelper.attackOf(robot))]);
    // Rounded down like `power` in the list, so that 1520.8 reads 1520 in both.
    $ui._labPower.$Label.string = Math.floor(reinforceHelper.powerOf(robot));
    this.showSkill(robot);
  }

  /**
   * Works for a robot without a skill as well: each label is still set, with a fallback for what
   * is missing, so no text of a robot shown before stays behind.
   */
  private showSkill(robot: RobotWithPower): void {
    const { $ui } = this;
    const { Config } = AppMain.Invoke;
    const skill = reinforceHelper.rules.skillOf(robot);
    // The check on `skill` has to come first, since skill.skill is read for the lookup. The row
    // can be missing too, if the table isn't there or has no such id, so the texts below use `?.`.
    const row = skill && Config.get('skill_desc')?.getRowFromColName('id', skill.skill);
    $ui._labCooldown.$i18nLabel.init(skill ? '4_reinforce51' : '', [skill?.cd ?? 0]);
    $ui._txtTiming.$i18nLabel.init(row?.reinforce_ent_desc ?? '');
    $ui._txtEffect.$i18nLabel.init(row?.base_desc ?? '');
  }
}

/**
 * A small heading in the popup. `place` is spread last and so wins over the defaults: with `left:
 * 266` the heading moves to the right column, without a left it stays at 0.
 */
const caption = (key: string, place: TextLook): Piece =>
  text('caption', { key, size: 17, weight: 600, color: color.dim, left: 0, ...place });

/**
 * The negative offsets let the head reach past the content area of the popup, so the quality
 * picture runs on to its sides. SkillWords is attached to the screen as a whole, next to the
 * detail component.
 */
export default screen(
  battleCfgCarrierSupportDetail,
  [
    popup('3_battleCfgCarrier4', { width: 560, height: 470 }, [
      box('head', { left: -23, right: -23, top: -16, height: 116 }, [
        picture('_imgQuality', '', whole),
        picture('_imgIcon', '', { left: 20, width: 92, height: 92 }),
        text('_labName', { size: 25, bold: true, left: 128, top: 16, width: 380 }),
        placed('_stars', starRow(22), { left: 126, top: 50 }),
        text('_labLv', { size: 18, left: 128, top: 80, width: 300 }),
      ]),
      caption('4_reinforce44', { top: 112, width: 90 }),
      text('_labRole', { size: 19, left: 96, top: 111, width: 150 }),
      caption('2_10111', { left: 266, top: 112, width: 90 }),
      text('_labPower', { size: 19, bold: true, left: 362, top: 111, width: 140 }),
      text('_labAttack', { size: 19, left: 0, top: 143, width: 250 }),
      text('_labCooldown', { size: 19, left: 266, top: 143, width: 246 }),
      caption('4_reinforce6', { top: 184, width: 500 }),
      richText('_txtTiming', { size: 18, left: 0, top: 208, width: 512 }),
      caption('4_reinforce7', { top: 266, width: 500 }),
      richText('_txtEffect', { size: 18, left: 0, top: 290, width: 512 }),
    ]),
  ],
  { with: has(SkillWords) },
);
