import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { plainText } from '../../units/reforms';
import type { LabGroup } from './groups';

const levelPopup = 'mainScene/prefabs/guildPrefab/guildReformLabSkillLvPrefab';

/** A reform of the lab: its sign, how far it is, and what it does. */
export class guildReformLabAttrItem extends DataThor<LabGroup> {
  static override readonly className: string = 'guildReformLabAttrItem';

  protected override show({ group, now, level, last, missing }: LabGroup): void {
    const { $ui, node } = this;
    const icon = now.getValFromColName('icon');
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroReformIcon/${icon}`, $ui._icon.$Sprite);
    $ui._labName.$i18nLabel.init(now.getValFromColName('name'));
    $ui._labText.$i18nLabel.showPlain(plainText(now));
    if (level === last) $ui._labLevel.$i18nLabel.showPlain('MAX');
    else $ui._labLevel.$i18nLabel.init('6_reform_10016', [level]);
    $ui._bar.$ProgressBar.progress = level / last;
    $ui._locked.active = missing > 0;
    $ui._labMissing.$i18nLabel.init('guild_labMissing', [missing]);
    node.getChildByName('ground')!.opacity = missing ? 130 : 255;
    $ui._dot.$Reminder.refreshReminder(Kind.GUILDLABREFORMBYTYPESINGLE, group);
  }

  _onTouchEnd(): void {
    const { group, missing } = this.data!;
    if (missing) TooltipText.i18nShow('guild_labMissing', [missing]);
    else openPopup(levelPopup, group);
  }
}
