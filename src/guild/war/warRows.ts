import dayjs from 'dayjs';
import { AppMain } from '../../foundation/AppMain';
import { escapeText } from '../../foundation/i18n/escapeText';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';
import type { GuildMember } from '../GuildRecord';
import { guildWarHelper } from './guildWarHelper';
import type { WarPeriod } from './season';
import { showWhere } from './teamTexts';
import type { WarReport } from './WarRecord';
import { colorOf, type currentSeason, holds, type OwnTeam, warPart } from './warState';

export const folder = 'mainScene/prefabs/guildPrefab/guildWar/';
export const badgeOf = (tier: number) => `$bundleRes/public/itemIcon/badge_${tier}`;

export interface Band {
  id: number;
  at: string;
  reward: ItemEntry[];
  level: number;
  sweep(id: number): void;
}

type Face = NonNullable<GuildMember['userData']>;

export interface Candidate {
  face: Face;
  commands: boolean;
  mayDecide: boolean;
}

export interface Listed {
  team: OwnTeam;
  choose(): void;
}

export const periodNames: Record<WarPeriod, string> = {
  11: '7_guild59',
  21: '7_guild60',
  31: '7_guild61',
  41: 'guild_warResults',
};

export type Period = ReturnType<typeof currentSeason>['periods'][number];

export const spanOf = ({ status, from, to }: Period): (string | number)[] => {
  const [a, b] = [dayjs(from), dayjs(to)];
  const time = (one: dayjs.Dayjs) => one.format('HH:mm');
  const name = `<LAN>${periodNames[status]}</LAN>`;
  return [name, a.month() + 1, a.date(), time(a), b.month() + 1, b.date(), time(b)];
};

/** A band of machines with the place where it was seen. */
export class guildWarClearItemPrefab extends DataThor<Band> {
  static override readonly className: string = 'guildWarClearItemPrefab';

  protected override show({ at, reward, level }: Band): void {
    const { $ui } = this;
    $ui._labAt.$i18nLabel.init('7_guild89', [at]);
    $ui._labLevel.$i18nLabel.init('guild_warLevel', [Math.max(1, level)]);
    $ui._rewards.$rewardRow.setData(reward);
  }

  _onBtnSweepTouchEnd(): void {
    this.data!.sweep(this.data!.id);
  }
}

/** A commander, or a member who applies. */
export class warCandidate extends DataThor<Candidate> {
  static override readonly className: string = 'warCandidate';

  protected override show({ face, commands, mayDecide }: Candidate): void {
    const { $ui } = this;
    $ui._head.$headPrefab.setData({ ...face, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(face.nickname);
    $ui._labPower.$Label.string = CoinTool.overLength(face.combat);
    $ui._labState.$i18nLabel.init(commands ? '7_guild69' : '7_guild124');
    $ui._labState.$Label.color = commands ? color.amber : color.dim;
    $ui._btnAccept.active = mayDecide && !commands;
    $ui._btnDismiss.active = mayDecide;
  }

  _onBtnAcceptTouchEnd(): void {
    guildWarHelper.setCommander(this.data!.face.userId, true);
  }

  _onBtnDismissTouchEnd(): void {
    guildWarHelper.setCommander(this.data!.face.userId, false);
  }
}

/** A team in the list: whose it is, where it is, and whether commanders may send it. */
export class guildWarTipTeamPrefab extends DataThor<Listed> {
  static override readonly className: string = 'guildWarTipTeamPrefab';

  protected override show({ team }: Listed): void {
    const { $ui } = this;
    const { queue, userId, power, state, isEntrusted } = team;
    const owner = userId && AppMain.Invoke.guildData.getData()?.userMap[userId]?.userData?.nickname;
    if (owner) $ui._labName.$i18nLabel.showPlain(owner);
    else $ui._labName.$i18nLabel.init('guild_warTeam', [queue]);
    $ui._labPower.$Label.string = power ? CoinTool.overLength(power) : '';
    showWhere($ui._labWhere, team);
    $ui._btnSend.active = state !== 'none' && state !== 'repairs';
    $ui._btnEntrust.active = !userId && state !== 'none';
    dressFrame($ui._btnEntrust, isEntrusted ? 'ui/panelOn' : 'ui/button');
  }

  _onBtnSendTouchEnd(): void {
    this.data!.choose();
  }

  _onBtnEntrustTouchEnd(): void {
    const { queue, isEntrusted } = this.data!.team;
    guildWarHelper.entrust(queue, !isEntrusted);
  }
}

/** A period with its time. */
export class warPeriodRow extends DataThor<{ period: Period; isNow: boolean }> {
  static override readonly className: string = 'warPeriodRow';

  protected override show({ period, isNow }: { period: Period; isNow: boolean }): void {
    const { $ui } = this;
    dressFrame($ui._ground, isNow ? 'ui/panelOn' : 'ui/row');
    $ui._labTime.$i18nLabel.init('7_guild162', spanOf(period));
    $ui._labTime.$Label.color = isNow ? color.text : color.dim;
    $ui._labText.$i18nLabel.init(`guild_warPeriod${period.status}`);
  }
}

/** A tier. */
export class warStageRow extends DataThor<{ tier: number; count: number }> {
  static override readonly className: string = 'warStageRow';

  protected override show({ tier, count }: { tier: number; count: number }): void {
    const { $ui } = this;
    dressFrame($ui._ground, tier === warPart()?.tier ? 'ui/panelOn' : 'ui/row');
    $ui._labName.$i18nLabel.init(`gvg_rank_${tier}`);
    AppMain.Invoke.Loader.loadSpriteFrame(badgeOf(tier), $ui._badge.$Sprite);
    $ui._labCount.$Label.string = String(count);
  }

  _onTouchEnd(): void {
    openPopup(`${folder}guildWarStageRewardPrefab`, this.data!.tier);
  }
}

/** An attack. */
export class warReportRow extends DataThor<WarReport> {
  static override readonly className: string = 'warReportRow';

  protected override show({ time, nickname, side, hold, beaten, taken }: WarReport): void {
    const { $ui } = this;
    const name = holds().find(({ id }) => id === hold)?.name;
    $ui._edge.$Sprite.color = colorOf(side);
    $ui._labTime.$i18nLabel.showPlain(dayjs(time).format('MM/DD HH:mm'));
    $ui._labText.$i18nLabel.init(taken ? 'guild_warReportTaken' : 'guild_warReportLost', [
      escapeText(nickname),
      `LAN.${name}`,
      beaten,
    ]);
    $ui._labText.$Label.color = taken ? color.text : color.dim;
  }
}
