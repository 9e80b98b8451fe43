/*
 * Fills the popup that tells what a skill does. show looks up the description and fills the head,
 * then passes levels 2 and 3 to showLevel, which in turn uses showHint to name the unit level that
 * opens them. Both helpers take the skill id from this.content, so that must hold the same data
 * show was given. For a unit, the level reached decides what is dull and what gets a hint; a
 * monster gets a single text picked by its strength.
 */
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { popup, scrollArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, type Piece, picture, screen, text } from '../../foundation/layout/pieces';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import skill_affix from './skill_affix';
import { isPassive, skillLevelOf } from './skillLevels';
import { activeMark, passiveMark } from './skillMarks';

export interface SkillDetails {
  /** A unit's skill group, or a monster's skill. */
  SkillID: number;
  /**
   * Used for a unit, to check that the skill group is one of its own; a monster's skill is shown
   * without it.
   */
  heroID: number;
  /** The level of the unit, or of the monster's strength. */
  level?: number;
  isMonster?: boolean;
}

/** What a skill does, now and at its later levels. */
export class skill_details extends DataThor<SkillDetails> {
  protected override show({ SkillID, heroID, level = 1, isMonster = false }: SkillDetails): void {
    const { Config, Loader } = AppMain.Invoke;
    const desc = Config.get('skill_desc')?.getRowFromColName('id', SkillID);
    // Without a description row nothing is filled in, and the pieces stay as they were.
    if (!desc) return;
    const { $ui } = this;
    $ui._skill_name.$i18nLabel.init(desc.name);
    // A unit gets the base text, since its later levels have rows of their own below. A monster
    // has no such rows, so its one text must already be that of its level.
    $ui._desc_text.$i18nLabel.init(isMonster ? textAt(desc, level) : desc.base_desc);
    Loader.loadSpriteFrame(`$bundleRes/public/skillico/${desc.icon}`, $ui._icon.$Sprite);
    $ui._skill_passive.active = isPassive(SkillID, isMonster);
    $ui._skill_active.active = !$ui._skill_passive.active;
    $ui._skill_type.$i18nLabel.init($ui._skill_passive.active ? '2_10049' : '2_10048');
    const rounds = desc.cd;
    // A cooldown of 0 or less, or none at all, picks the other text.
    $ui._skill_cd.$i18nLabel.init(rounds > 0 ? '2_10050' : '2_10051', [rounds]);
    // 0 stands for a sealed skill, but a monster gets 0 as well, merely to hide the level tag.
    // That is why the hint for level 1 has to ask for isMonster separately.
    const reached = isMonster ? 0 : skillLevelOf(heroID, SkillID, level);
    $ui._skill.active = reached > 0;
    $ui._level.$Label.string = `Lv.${reached}`;
    this.showHint($ui._txt_skill_limit_str1, 1, isMonster || reached > 0);
    $ui._content.active = !isMonster;
    // With level 2 reached, row 2 is bright and has no hint, while row 3 is dull and names its
    // unlock level.
    for (const later of [2, 3] as const) this.showLevel(later, reached >= later);
    fillRows($ui._affixes, skill_affix, desc.affix_id);
  }

  /** What a later level brings; dull until it is reached. */
  private showLevel(level: 2 | 3, isReached: boolean): void {
    const row = this.$ui[`_level${level}`];
    const { SkillID } = this.content;
    const { Config } = AppMain.Invoke;
    // A group may have fewer than three levels: one without a row in skill_lev is hidden and left
    // unfilled.
    row.active = Boolean(Config.get('skill_lev')?.getRowFrom2ColName('skill_group_id', SkillID, 'lev', level));
    if (!row.active) return;
    const column = level === 2 ? 'lev2_desc' : 'lev3_desc';
    const text = this.$ui[`_lev${level}_text`];
    text.$i18nLabel.init(Config.getRowAttr('skill_desc', 'id', SkillID, column) ?? '');
    text.$Label.color = isReached ? color.text : '#959595';
    GrayTool.grayNode(this.$ui[`_badge${level}`], !isReached);
    this.showHint(this.$ui[`_txt_skill_limit_str${level}`], level, isReached);
  }

  /**
   * Shows the hint just while the level is not reached, filled with the unlock_lev from that
   * level's row, or 0 if there is no such row.
   */
  private showHint(hint: Node, level: number, isReached: boolean): void {
    hint.active = !isReached;
    if (isReached) return;
    const row = AppMain.Invoke.Config.get('skill_lev')?.getRowFrom2ColName(
      'skill_group_id',
      this.content.SkillID,
      'lev',
      level,
    );
    this.$ui[hint.name].$i18nLabel.init('6_skill_detail_10003', [row?.unlock_lev ?? 0]);
  }
}

/** A monster has no levels to show: its skill is told as strong as it is. */
function textAt(desc: TableRow<'skill_desc'>, unitLevel: number): string {
  // findLast gives the highest open level only if the rows come in rising order of unlock_lev.
  // With levels opening at 1, 40 and 80, a strength of 50 stops at level 2 and yields lev2_desc.
  // Below the first unlock, level 1 is assumed.
  const rows = rowsOf(AppMain.Invoke.Config, 'skill_lev', 'skill_group_id', desc.id);
  const { lev } = rows.findLast((row) => row.unlock_lev <= unitLevel) ?? { lev: 1 };
  // Level 1 has no entry here and so falls to base_desc, as does a later level whose own text is
  // missing.
  return { 2: desc.lev2_desc, 3: desc.lev3_desc }[lev] ?? desc.base_desc;
}

const width = 512;

const caption = (key: string): Piece =>
  text('caption', { key, width, size: 16, weight: 600, align: 'left', color: color.dim });

/** A later level: its number beside what it brings, and below what it waits for. */
const laterLevel = (level: number): Piece =>
  box(`_level${level}`, { width, height: 56 }, [
    framed(`_badge${level}`, 'ui/well', { left: 0, top: 2, width: 34, height: 34 }, [
      text('number', { text: `${level}`, size: 19, bold: true }),
    ]),
    text(`_lev${level}_text`, { size: 18, left: 46, right: 0, top: 0, height: 32, flow: 'fit', align: 'left' }),
    text(`_txt_skill_limit_str${level}`, { size: 16, left: 46, right: 0, top: 32, color: color.amber }),
  ]);

/**
 * Both marks share one place beside the icon's corner, because show makes exactly one of them
 * active.
 */
export default screen(skill_details, [
  popup('6_torvik_10006', { width: 560, height: 520 }, [
    picture('_icon', '', { left: 0, top: 0, width: 72, height: 72 }),
    activeMark({ left: 56, top: 7 }),
    passiveMark({ left: 56, top: 7 }),
    text('_skill_name', { size: 25, bold: true, left: 88, right: 90, top: 2 }),
    text('_skill_type', { size: 17, weight: 600, left: 88, width: 100, top: 42, color: color.cyan }),
    text('_skill_cd', { size: 17, left: 190, right: 0, top: 42, color: color.dim }),
    framed('_skill', 'ui/tag', { right: 0, top: 6, width: 62, height: 28 }, [
      text('_level', { size: 17, bold: true, color: color.onAmber }),
    ]),
    scrollArea(
      '_more',
      { left: 0, right: 0, top: 88, bottom: 0 },
      column('lines', { width, gap: 10, fit: true, align: 'start' }, [
        text('_txt_skill_limit_str1', { size: 17, width, align: 'left', color: color.amber }),
        caption('6_skill_detail_10001'),
        text('_desc_text', { width, size: 19, flow: 'wrap', align: 'left' }),
        column('_content', { width, gap: 8, fit: true, align: 'start' }, [
          caption('6_skill_detail_10002'),
          laterLevel(2),
          laterLevel(3),
        ]),
        column('_affixes', { width, gap: 8, fit: true, align: 'start' }),
      ]),
    ),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    skill_details: skill_details;
  }
}
