import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, relabel } from '../../foundation/layout/controls';
import { inThousands } from '../../foundation/layout/figures';
import { dressFrame } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { shopPrefab } from '../../shop/openShop';
import { breathe } from '../breathe';
import { followGuild } from '../followGuild';
import { GuildRight } from '../rights';
import { editTeam } from './editTeam';
import { barrier } from './gate';
import { guildWarHelper } from './guildWarHelper';
import { openWarHelp, openWarRanks } from './guildWarMapPrefab';
import { mostCommanders, WarStatus } from './season';
import { showWhere } from './teamTexts';
import { badgeOf, folder, periodNames } from './warRows';
import { currentSeason, type OwnTeam, ownPlace, ownTeams, warMap, warPart, warState } from './warState';

const warShop = 10;
const shownUnits = 3;

/** The own teams in the hold of a lander; outside lies the wreck that everybody wants. */
export class guildWarPrefab extends Thor {
  static override readonly className: string = 'guildWarPrefab';

  override start(): void {
    Event.on(EventKeyEnum.GUILD_WAR_UPDATE, this.updateUI, this);
    followGuild(this);
    for (const { queue } of ownTeams()) {
      for (let index = 0; index < shownUnits; index++) {
        breathe(this.$ui[`_figure${queue}_${index}`], 0.008, 3 + queue * 0.3 + index * 0.2);
      }
    }
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.GUILD_EXIT, this.close, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const part = warPart();
    if (!part) return;
    const { $ui } = this;
    const { status } = currentSeason();
    $ui._labTier.$i18nLabel.init(`gvg_rank_${part.tier}`);
    AppMain.Invoke.Loader.loadSpriteFrame(badgeOf(part.tier), $ui._badge.$Sprite);
    $ui._labStagePoints.$i18nLabel.init('7_guild96', [inThousands(part.points)]);
    if (!part.bUnlock) $ui._labPlace.$i18nLabel.init('7_guild123');
    else if (warMap()) $ui._labPlace.$i18nLabel.init('guild_warPlace', [ownPlace()]);
    else $ui._labPlace.$i18nLabel.init('guild_warSigned');
    const period = currentSeason().periods.find((one) => one.status === status)!;
    $ui._labSeason.$i18nLabel.init('7_guild63', [warState()?.season ?? 1]);
    $ui._labPeriod.$i18nLabel.init(periodNames[status]);
    $ui._time.$Countdown.until(period.to);
    this.showCommander();
    for (const team of ownTeams()) this.showTeam(team);
    this.showWay(status);
  }

  private showCommander(): void {
    const { $ui } = this;
    const members = AppMain.Invoke.guildData.getData()?.userMap ?? {};
    const { commanders } = warPart()!;
    const face = members[commanders[0]]?.userData ?? AppMain.Invoke.guildData.getLeader()?.userData;
    $ui._head.active = Boolean(face);
    if (face) $ui._head.$headPrefab.setData({ ...face, isClickShowInfo: true });
    $ui._labCommander.$i18nLabel.showPlain(face?.nickname ?? '');
    $ui._labSeats.$i18nLabel.init('guild_warSeats', [mostCommanders - commanders.length, mostCommanders]);
  }

  private showTeam(team: OwnTeam): void {
    const { $ui } = this;
    const { queue, units, power, state } = team;
    for (let index = 0; index < shownUnits; index++) {
      const figure = $ui[`_figure${queue}_${index}`];
      figure.active = units[index] !== undefined;
      figure.$Sprite.color = state === 'repairs' ? '#5a5560' : '#ffffff';
      const path = `$bundleRes/public/heroPicture/${units[index]}`;
      if (figure.active) AppMain.Invoke.Loader.loadSpriteFrame(path, figure.$Sprite);
    }
    dressFrame($ui[`_btnTeam${queue}`], state === 'ready' ? 'ui/panelOn' : 'ui/panel');
    $ui[`_labPower${queue}`].$Label.string = power ? inThousands(power) : '';
    showWhere($ui[`_labWhere${queue}`], team);
  }

  // ---- the way out

  private showWay(status: number): void {
    const { _btnGo, _labSigns } = this.$ui;
    const { bUnlock } = warPart()!;
    if (warMap()) relabel(_btnGo, 'guild_warToWreck');
    else relabel(_btnGo, bUnlock ? 'guild_warSigned' : 'guild_warSignUp');
    const maySign = AppMain.Invoke.guildData.may(GuildRight.war);
    lightAmber(_btnGo, Boolean(warMap()) || (maySign && !bUnlock && status === WarStatus.signUp));
    // Others only read who does it.
    _btnGo.active = Boolean(warMap()) || bUnlock || maySign;
    _labSigns.active = !_btnGo.active;
  }

  _onBtnGoTouchEnd(): void {
    if (warMap()) {
      AppMain.Invoke.Loader.loadPrefab(`${folder}guildWarMapPrefab`, 'TopFullScreen');
      return;
    }
    const { status } = currentSeason();
    if (warPart()?.bUnlock) return TooltipText.i18nShow('guild_warDraw');
    if (status !== WarStatus.signUp) return TooltipText.i18nShow('guild_warMissed');
    const closed = barrier();
    if (closed) return TooltipText.i18nShow(closed);
    guildWarHelper.signUp();
  }

  _onBtnTeam1TouchEnd(): void {
    editTeam(1);
  }

  _onBtnTeam2TouchEnd(): void {
    editTeam(2);
  }

  _onBtnTeam3TouchEnd(): void {
    editTeam(3);
  }

  // ---- what belongs to it

  _onBtnTierTouchEnd(): void {
    openPopup(`${folder}guildWarStageListPrefab`);
  }

  _onBtnCommanderTouchEnd(): void {
    openPopup(`${folder}guildWarRequstCommanderPrefab`);
  }

  _onBtnReportsTouchEnd(): void {
    if (!warMap()) return TooltipText.i18nShow('4_guild90');
    openPopup(`${folder}guildWarRecordPrefab`);
  }

  _onBtnRanksTouchEnd(): void {
    openWarRanks();
  }

  _onBtnScheduleTouchEnd(): void {
    openPopup(`${folder}guildWarSchedulePrefab`);
  }

  _onBtnRewardsTouchEnd(): void {
    openPopup(`${folder}guildWarSeasonRewardsPrefab`);
  }

  _onBtnShopTouchEnd(): void {
    shopPrefab.show(warShop);
  }

  _onBtnHelpTouchEnd(): void {
    openWarHelp();
  }
}
