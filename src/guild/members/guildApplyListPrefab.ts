/*
 * Shows who has applied to the guild and lets the player accept or refuse each of them. Opening
 * the popup calls setData, and the two guild events lead to the same load, which first checks the
 * player's right and then asks for the list. take passes the reply to the scroll view, whose rows
 * are drawn by guildApplyListItemPrefab. A row sends its answer by itself and doesn't touch the
 * list.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { iconButton, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, placed, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import head from '../../home/items/heads/headPrefab';
import type { GuildMember } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import { GuildRight } from '../rights';
import { dateOf, presenceColors } from './memberTexts';

/**
 * The user part of a member record, without the undefined: an applicant has no position in the
 * guild yet.
 */
type Applicant = NonNullable<GuildMember['userData']>;

/** Who wants to join. */
export class guildApplyListPrefab extends Thor {
  /**
   * Doesn't load anything by itself; the first list comes through setData.
   */
  override start(): void {
    Event.on(EventKeyEnum.GUILD_REFRESH_MEMBER, this.load, this);
    Event.on(EventKeyEnum.GUILD_UPDATE_FLAG, this.load, this);
  }

  setData(): void {
    this.load();
  }

  private load(): void {
    // Whoever has just lost the position, or the guild, has no say in it any more.
    if (!AppMain.Invoke.guildData.may(GuildRight.applications)) return this.close();
    guildHelper.getApplyList((list) => this.take(list));
  }

  /**
   * The popup may have closed while the request was under way, also through load itself when the
   * right was lost.
   */
  @isComponentValid
  private take(list: Applicant[]): void {
    this.$ui._list.$ScrollViewE.initScrollview(list, 'guildApplyListItemPrefab');
  }
}

/**
 * One applicant's row, with the two answers.
 */
export class guildApplyListItemPrefab extends DataThor<Applicant> {
  protected override show(applicant: Applicant): void {
    const { $ui } = this;
    const { nickname, online, loginTime = 0, combat } = applicant;
    $ui._head.$headPrefab.setData({ ...applicant, showLevel: true, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labPower.$i18nLabel.init('7_adventure7', [CoinTool.overLength(combat)]);
    $ui._labState.$i18nLabel.init(online ? '4_guild19' : '4_guild20');
    $ui._labState.$Label.color = online ? presenceColors.online : presenceColors.offline;
    $ui._labLogin.$Label.string = dateOf(loginTime);
  }

  _onBtnAcceptTouchEnd(): void {
    this.answer(1);
  }

  _onBtnRefuseTouchEnd(): void {
    this.answer(0);
  }

  /**
   * 1 accepts and 0 refuses. Success brings just a sound here; the row stays until load runs again
   * and brings a new list.
   */
  private answer(accept: 0 | 1): void {
    guildHelper.answerApply(this.content.userId, accept, () => AppMain.Invoke.AudioMgr.playSound('click'));
  }
}

/**
 * The key is also the name of the piece, so a key can stand just once among the captions.
 */
const caption = (key: string, left: number, width: number) =>
  text(key, { key, left, width, size: 16, align: 'center', color: color.dim });

/**
 * State and login use the same offsets as their captions, 290 and 420 with a width of 130. The
 * buttons count from the right: accept takes 12 to 68, refuse starts at 76, which leaves a gap of
 * 8.
 */
const applicant = widget(guildApplyListItemPrefab, 700, 78, [
  framed('ground', 'ui/row', whole),
  placed('_head', head, { left: 10, width: 62, height: 62 }),
  text('_labName', { left: 86, top: 14, width: 200, size: 21, bold: true }),
  text('_labPower', { left: 86, bottom: 13, width: 200, size: 17, color: color.dim }),
  text('_labState', { left: 290, width: 130, size: 18, weight: 600, align: 'center' }),
  text('_labLogin', { left: 420, width: 130, size: 18, align: 'center', color: color.dim }),
  iconButton('_btnRefuse', 'ui/icon/close', { right: 76, width: 56, height: 54 }),
  iconButton('_btnAccept', 'ui/icon/check', { right: 12, width: 56, height: 54, ink: color.cyan }),
]);

/**
 * The captions end at 24 and the list starts at 30, so they stay in place while the rows scroll.
 */
export default screen(guildApplyListPrefab, [
  popup('4_guild38', { width: 750, height: 560 }, [
    box('captions', { left: 0, right: 0, top: 0, height: 24 }, [
      text('name', { key: '4_guild10', left: 86, size: 16, color: color.dim }),
      caption('4_guild13', 290, 130),
      caption('4_guild14', 420, 130),
    ]),
    list('_list', { left: 0, right: 0, top: 30, bottom: -8, cell: applicant, gap: 6, empty: '4_guild90' }),
  ]),
]);
