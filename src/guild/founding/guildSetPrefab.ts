/*
 * Lets a guild's notices, flag and joining rules be changed. `start` copies the stored guild into
 * the fields of the shared form, and the stored notices are shown as hints in their boxes. Saving
 * sends all five settings in one request, changed or not, and the popup closes once the callback
 * comes.
 */
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { guildHelper } from '../guildHelper';
import { partsOfFlag } from '../pieces/guildFlag';
import { GuildForm } from './GuildForm';
import { formInput, formPieces } from './pieces';

/** The numbers of the commands that change a guild. */
const commands = { notice: 2, recruit: 3, level: 4, flag: 5, joinType: 7 } as const;

/** Changes what the guild says of itself, its flag, and who may join. */
export class guildSetPrefab extends GuildForm {
  /**
   * Fills the fields before `super.start()` draws them. Without a level of its own the guild gets
   * the first one on offer; `??` keeps a stored 0.
   */
  override start(): void {
    const guild = AppMain.Invoke.guildData.getData();
    [this.color, this.emblem] = partsOfFlag(guild?.flag);
    this.joinType = guild?.automaticJoin ? 1 : 0;
    this.joinLevel = guild?.limitLevel ?? this.levels[0];
    this.showStored(this.$ui._editNotice, guild?.guildNotice);
    this.showStored(this.$ui._editRecruit, guild?.recruitNotice);
    super.start();
  }

  /** It stands there until something else is typed. */
  private showStored(box: Node, stored: string | undefined): void {
    // The stored text goes into the hint, not into the box, so the box's own string stays empty
    // until somebody types. `_onBtnSaveTouchEnd` depends on that. The colour is that of normal
    // text, since this is real content.
    const { $i18nLabel, $Label } = box.getChildByName('hint')!;
    if (stored) $i18nLabel.showPlain(stored);
    $Label.color = color.text;
  }

  _onBtnSaveTouchEnd(): void {
    const { SensitiveWordFilter, guildData } = AppMain.Invoke;
    const guild = guildData.getData();
    // An empty box means unchanged, so the stored notice is sent again; without a stored one it is
    // an empty text.
    const recruitNotice = this.$ui._editRecruit.$EditBox.string || guild?.recruitNotice || '';
    const notice = this.$ui._editNotice.$EditBox.string || guild?.guildNotice || '';
    // Here bad words stop the saving, with a different tip for each notice, and none of the
    // settings is sent.
    if (SensitiveWordFilter.containsBadWords(recruitNotice)) return TooltipText.i18nShow('6_creatorole_10003');
    if (SensitiveWordFilter.containsBadWords(notice)) return TooltipText.i18nShow('6_creatorole_10004');
    const { joinLevel: limitLevel, flag, joinType: outo } = this;
    const params = [
      { cmd: commands.recruit, param: { text: recruitNotice } },
      { cmd: commands.notice, param: { text: notice } },
      { cmd: commands.level, param: { limitLevel } },
      { cmd: commands.flag, param: { flag } },
      { cmd: commands.joinType, param: { outo } },
    ];
    // Passes on the value that was sent, so a choice changed while waiting for the answer isn't
    // taken for the saved one.
    guildHelper.setGuild({ params }, () => this.onSaved(outo));
  }

  @isComponentValid
  private onSaved(outo: 0 | 1): void {
    TooltipText.i18nShow('4_guild132');
    const guild = AppMain.Invoke.guildData.getData();
    // Updates the record in memory, from which `start` reads the type when the form is opened
    // again.
    if (guild) guild.automaticJoin = outo;
    this.close();
  }
}

/**
 * Both inputs have the same size and differ in their starting place, 0 and 124. The class finds
 * the `hint` child in each of them, so an input put in their place needs one too.
 */
export default screen(guildSetPrefab, [
  popup('4_guild52', { width: 900, height: 640 }, [
    ...formPieces([
      ...formInput('_editNotice', '4_guild24', '4_guild30', 0, 94, 120),
      ...formInput('_editRecruit', '4_guild72', '4_guild98', 124, 94, 120),
    ]),
    amberButton('_btnSave', 'guild_save', { right: 0, bottom: 0, width: 280, height: 62, size: 26 }),
  ]),
]);
