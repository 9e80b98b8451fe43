/*
 * Adds a name, a notice and a price to the shared form and founds the guild. `start` takes first
 * values and limits from the guild configuration and leaves the drawing to the base class. A press
 * on the button goes through a chain of checks, and the first that fails ends it with nothing
 * sent.
 */
import { isAllowedName, typedName, widthOfName } from '../../data/names';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, row, screen, text } from '../../foundation/layout/pieces';
import { checkCosts } from '../../home/prices/costs';
import { EmojTool } from '../../net/EmojTool';
import { guildHelper } from '../guildHelper';
import { offeredParts } from './flagCell';
import { GuildForm } from './GuildForm';
import { formInput, formPieces } from './pieces';

/** Founds a guild. */
export class guildCreatePrefab extends GuildForm {
  override start(): void {
    const { $ui } = this;
    const { Bag, Loader, guildData } = AppMain.Invoke;
    this.joinLevel = this.levels[0];
    // The first cloth on offer needn't be number 1: if the first row of the table isn't available,
    // this is 2 or higher. The fixed 1 of the base class could pick a part that isn't offered.
    this.color = offeredParts('cloth')[0].number;
    this.emblem = offeredParts('emblem')[0].number;
    [$ui._editName.$EditBox.maxLength] = guildData.getGuildConfigureData('guild_name_length_max');
    const [vip] = guildData.getGuildConfigureData('create_guild_vip_limit');
    // A limit of 0 means that anybody may found a guild, so the line about it is hidden.
    $ui._labVip.active = vip > 0;
    $ui._labVip.$i18nLabel.init('4_guild27', [vip]);
    const { id, num } = this.cost;
    Loader.loadSpriteFrame(Bag.smallPicture(id), $ui._iconCost.$Sprite);
    $ui._labCost.$Label.string = `x${inThousands(num)}`;
    // Last, because it draws the flag and the joining rules from the fields set above.
    super.start();
  }

  private get cost() {
    return AppMain.Invoke.guildData.getGuildConfigureData('create_guild_diamond_cost')[0];
  }

  _onBtnCreateTouchEnd(): void {
    const { guildData, userData, SensitiveWordFilter } = AppMain.Invoke;
    const { _editName, _editNotice } = this.$ui;
    const typed = typedName(_editName.$EditBox.string);
    if (!typed) return TooltipText.i18nShow('4_guild34');
    const [least] = guildData.getGuildConfigureData('guild_name_length_min');
    const [most] = guildData.getGuildConfigureData('guild_name_length_max');
    const length = widthOfName(typed);
    // Both ends are allowed: with limits of 4 and 12, widths 4 and 12 pass. The width comes from
    // `widthOfName` and is taken before emoticons are removed.
    if (length < least || length > most) return TooltipText.i18nShow('4_guild97', [least, most]);
    const name = EmojTool.deleteEmoticon(typed);
    if (SensitiveWordFilter.containsBadWords(name)) return TooltipText.i18nShow('6_guild_10001');
    if (!isAllowedName(name)) return TooltipText.i18nShow('6_creatorole_10002');
    // Unlike the name, a notice with bad words doesn't stop the founding; the words are replaced.
    const guildNotice = SensitiveWordFilter.replaceSensitiveWord(_editNotice.$EditBox.string);
    const [vip] = guildData.getGuildConfigureData('create_guild_vip_limit');
    if (userData.getVip().vip < vip) return TooltipText.i18nShow('4_guild27', [vip]);
    // The price is checked after everything else, so a refused name or a missing VIP level is
    // reported first.
    if (!checkCosts([this.cost])) return;
    // The fields are renamed to what the request calls them. `automaticJoin` is 1 if everybody may
    // join and 0 if somebody decides.
    const { flag, joinType: automaticJoin, joinLevel: limitLevel } = this;
    guildHelper.createGuild({ name, flag, guildNotice, automaticJoin, limitLevel }, () => this.close());
  }
}

/**
 * `_editName` and `_editNotice` are where the class reads what was typed, and `_labVip` keeps its
 * place at the lower left even when it is hidden.
 */
export default screen(guildCreatePrefab, [
  popup('4_guild23', { width: 900, height: 640 }, [
    ...formPieces([
      ...formInput('_editName', '4_guild2', '4_guild29', 0, 50, 14),
      ...formInput('_editNotice', '4_guild24', '4_guild30', 88, 118, 120),
    ]),
    text('_labVip', { left: 0, bottom: 16, width: 420, size: 18, color: color.dim }),
    row('_cost', { right: 300, bottom: 4, width: 160, height: 56, gap: 8, justify: 'end' }, [
      picture('_iconCost', '', { width: 34, height: 34 }),
      text('_labCost', { size: 24, bold: true }),
    ]),
    amberButton('_btnCreate', '4_guild28', { right: 0, bottom: 0, width: 280, height: 62, size: 26 }),
  ]),
]);
