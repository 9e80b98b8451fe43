/*
 * Fills one card of the lab's list from a LabGroup and opens the level popup when the card is
 * tapped. The data is a snapshot made by labGroup, so a card changes only when show runs again
 * with a new one. reformCard builds the pieces that show expects, and it takes the class as a
 * parameter so that another class can use the same look.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  framed,
  has,
  type Piece,
  picture,
  row,
  type ScreenClass,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { plainText } from '../../units/reform/reforms';
import type { LabGroup } from './groups';

const levelPopup = 'mainScene/prefabs/guildPrefab/guildReformLabSkillLvPrefab';

/** A reform of the lab: its sign, how far it is, and what it does. */
export class guildReformLabAttrItem extends DataThor<LabGroup> {
  /**
   * Sets both outcomes of each choice, so a card that is shown again with another group keeps
   * nothing from the one before.
   */
  protected override show({ group, now, level, last, missing }: LabGroup): void {
    const { $ui, node } = this;
    const icon = now.icon;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroReformIcon/${icon}`, $ui._icon.$Sprite);
    $ui._labName.$i18nLabel.init(now.name);
    $ui._labText.$i18nLabel.showPlain(plainText(now));
    // Levels count from 0 and last is the number of rows less one. With six rows last is 5: level
    // 5 reads MAX, and level 2 shows its number with the bar at 2 / 5 = 0.4.
    if (level === last) $ui._labLevel.$i18nLabel.showPlain('MAX');
    else $ui._labLevel.$i18nLabel.init('6_reform_10016', [level]);
    $ui._bar.$ProgressBar.progress = level / last;
    // missing is never below 0, so exactly one of the row and the bar is visible in their common
    // strip.
    $ui._locked.active = missing > 0;
    $ui._bar.active = !missing;
    $ui._labMissing.$i18nLabel.init('guild_labMissing', [missing]);
    // This piece is fetched by its plain name, so renaming 'ground' in the card would make this
    // line throw.
    node.getChildByName('ground')!.opacity = missing ? 130 : 255;
    // The group's number goes along because the check behind this dot judges a single group.
    $ui._dot.$Reminder.refreshReminder(Kind.GUILDLABREFORMBYTYPESINGLE, group);
  }

  _onTouchEnd(): void {
    // Hands over the group's number, not the LabGroup, which may be out of date by then.
    openPopup(levelPopup, this.content.group);
  }
}

/** A reform as a card. */
export const reformCard = (type: ScreenClass): Piece =>
  widget(
    type,
    354,
    128,
    [
      framed('ground', 'ui/panel', whole),
      picture('_icon', '', { left: 14, width: 84, height: 84 }),
      text('_labName', { left: 112, right: 84, top: 13, size: 21, bold: true }),
      text('_labLevel', { right: 16, top: 13, width: 66, size: 21, bold: true, color: color.cyan, align: 'right' }),
      text('_labText', {
        left: 112,
        right: 14,
        top: 42,
        height: 44,
        size: 17,
        flow: 'fit',
        align: 'left',
        valign: 'top',
        color: color.dim,
      }),
      progressBar('_bar', { left: 112, right: 16, bottom: 18, height: 8 }),
      row('_locked', { left: 112, right: 14, bottom: 12, height: 26, gap: 8, active: false }, [
        picture('lock', 'ui/lock', { width: 18, height: 20 }),
        text('_labMissing', { width: 190, size: 17, weight: 600, align: 'left', color: '#ff9a7a' }),
      ]),
      box('_dot', { ...whole, with: has(Reminder) }, [redDot()]),
    ],
    { with: has(Button) },
  );

/**
 * The cell that guildReformLabPrefab places in its list.
 */
export default reformCard(guildReformLabAttrItem);
