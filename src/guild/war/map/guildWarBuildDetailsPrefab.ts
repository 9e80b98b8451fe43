/*
 * Shows one stronghold of the war map and carries out what the chosen team can do there: attack,
 * take up a post or go home. `show` draws the hold and asks for its defenders, but only when
 * something about them has changed. An attack starts the march on the `Battlefield` first, then
 * `tell` plays the answer as timed fights, and `end` settles the map and reports the result. The
 * row for a defender and both layouts follow below the classes.
 */
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { escapeText } from '../../../foundation/i18n/escapeText';
import { i18nMgr } from '../../../foundation/i18n/i18nMgr';
import {
  amberButton,
  iconButton,
  lightAmber,
  list,
  panel,
  progressBar,
  relabel,
} from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { fill, framed, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { CoinTool } from '../../../foundation/tools/CoinTool';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import head from '../../../home/items/heads/headPrefab';
import { getItems } from '../../../home/items/rewards/getItems';
import type { Result } from '../../../net/protocol';
import { guildWarHelper } from '../guildWarHelper';
import { WarStatus } from '../season';
import { nameOfTeam } from '../teams/teamTexts';
import type { Defender } from '../WarRecord';
import { watchWarFight } from '../warRows';
import {
  colorOf,
  type Hold,
  type OwnTeam,
  ownSide,
  sortiesLeft,
  standings,
  teamsAt,
  warMap,
  warState,
} from '../warState';

interface Details {
  hold: Hold;
  /** Who would go there. */
  team: OwnTeam;
  /**
   * The map that opened the panel; marches and blows are shown there, not here.
   */
  field: Battlefield;
}

/** The map while an attack is told: it shows what came of it when all fights are over. */
export interface Battlefield {
  /**
   * Has to stay true from `march` to `settle`, because it is what keeps a second tap from sending
   * another attack.
   */
  readonly isFighting: boolean;
  march(team: OwnTeam, hold: Hold): void;
  strike(hold: Hold): void;
  settle(): void;
}

type Outcome = Result<'game.guildWarHandler.attack'>;

/** How long a team is on its way, and each fight lasts. */
const [way, beat] = [0.7, 0.45];

/** A stronghold: whose it is, who keeps it, and what the chosen team can do there. */
export class guildWarBuildDetailsPrefab extends DataThor<Details> {
  /**
   * Key of the defenders asked for last; empty means that the next `show` asks in any case.
   */
  private asked = '';
  /**
   * Kept besides the list on screen, because `tell` needs them as they stood before the fights.
   */
  private defenders: Defender[] = [];
  /** The attack that can still be watched. */
  private fought: { hold: number; uuid: string } | undefined;

  /**
   * Needs a map, as `hold.id` is looked up in its holds without a check.
   */
  protected override show({ hold, team }: Details): void {
    const { $ui } = this;
    const map = warMap()!;
    const { owner, machines } = map.holds[hold.id];
    const own = ownSide();
    const all = standings();
    $ui._labName.$i18nLabel.init(hold.name);
    // An owner below 0 stands for the machines and has no entry in `sides`.
    const name = owner < 0 ? 'LAN.guild_warMachines' : escapeText(map.sides[owner].name);
    $ui._labOwner.$i18nLabel.init('7_guild92', [name]);
    $ui._labOwner.$Label.color = colorOf(owner);
    $ui._labPoints.$i18nLabel.init('7_guild91', [hold.points]);
    $ui._labIncome.active = warState()?.status !== WarStatus.results;
    // What the own side earns, or would earn with this hold as well. With an income of 120 and a
    // hold worth 30, a foreign hold shows 150 and an own one 120, since its points are already
    // counted.
    const income = (all.find(({ side }) => side === own)?.income ?? 0) + (owner === own ? 0 : hold.points);
    $ui._labIncome.$i18nLabel.init(owner === own ? 'guild_warIncome' : 'guild_warWouldBe', [income]);
    const count = teamsAt(hold.id).length + machines;
    $ui._labCount.$i18nLabel.init('guild_warTeams', [count, hold.room]);
    $ui._btnWatch.active = this.fought?.hold === hold.id;
    this.ask(hold, machines);
    this.showOrder(team, owner === own);
  }

  /** Anew for each team that comes, goes or is hurt. */
  private ask({ id }: Hold, machines: number): void {
    // Hold 4 without machines, kept by user 7 at health 0.5, gives "4 0 7 0.5". Redraws that
    // change none of this send no request.
    const key = [id, machines, ...teamsAt(id).flatMap(({ userId, health }) => [userId, health])].join(' ');
    if (key === this.asked) return;
    this.asked = key;
    // Machines are all alike and need no question to the server. Without a `userId` their row
    // shows the machine picture, and a power of 0 leaves the number blank.
    if (machines)
      this.take(
        id,
        Array.from({ length: machines }, () => ({ power: 0, health: 1 })),
      );
    else guildWarHelper.getStronghold(id, (defenders) => this.take(id, defenders));
  }

  @isComponentValid
  private take(hold: number, defenders: Defender[]): void {
    // An answer may come after the player has moved on to another stronghold, and must not fill
    // that one's list.
    if (hold !== this.data?.hold.id) return;
    this.defenders = defenders;
    this.list(defenders);
  }

  private list(defenders: Defender[]): void {
    this.$ui._defenders.$ScrollViewE.initScrollview(defenders, 'warDefender');
  }

  /**
   * Draws the button by the same conditions that `_onBtnGoTouchEnd` checks at the tap, so a change
   * to one usually needs the other.
   */
  private showOrder(team: OwnTeam, isOwn: boolean): void {
    const { _btnGo, _labCost } = this.$ui;
    const status = warState()?.status;
    const isHere = isOwn && team.hold === this.content.hold.id;
    relabel(_btnGo, isHere ? 'guild_warRecall' : isOwn ? 'guild_warStation' : 'guild_warAttack');
    // Calling a team home and moving it during the garrison cost no sortie, so the second line
    // names just the team, without a price.
    const isFree = isHere || status === WarStatus.garrison;
    const name = nameOfTeam(team);
    if (isFree) _labCost.$i18nLabel.init(...name);
    else _labCost.$i18nLabel.init('guild_warCost', [i18nMgr._getLabel(...name)]);
    // Own strongholds can be manned during garrison and war, foreign ones attacked during war
    // alone.
    const canAct = isOwn ? status === WarStatus.garrison || status === WarStatus.war : status === WarStatus.war;
    lightAmber(_btnGo, canAct && team.state !== 'repairs' && (isFree || sortiesLeft() > 0));
  }

  _onBtnGoTouchEnd(): void {
    const { hold, team, field } = this.content;
    // A second tap in haste would pay for another attack.
    if (field.isFighting) return;
    const isOwn = warMap()!.holds[hold.id].owner === ownSide();
    const { status = 0 } = warState() ?? {};
    if (team.state === 'none') return TooltipText.i18nShow('7_guild127');
    if (team.state === 'repairs') return TooltipText.i18nShow('guild_warInRepair');
    // Stands before the checks of period and sorties, because a team may go home at any time and
    // for free. Queue and owner say which team; the 0 is the place it is sent to.
    if (isOwn && team.hold === hold.id) return guildWarHelper.place(team.queue, 0, team.userId);
    if (status >= WarStatus.results) return TooltipText.i18nShow('guild_warOver');
    // In war a sortie is needed for moving to an own stronghold as well as for an attack, hence
    // before the two part ways.
    if (status === WarStatus.war && sortiesLeft() <= 0) return TooltipText.i18nShow('4_battle7');
    if (isOwn) return guildWarHelper.place(team.queue, hold.id, team.userId);
    if (status !== WarStatus.war) return TooltipText.i18nShow('guild_warSoon');
    this.attack();
  }

  private attack(): void {
    const { hold, team, field } = this.content;
    const order = { queue: team.queue, id: hold.id, userId: team.userId };
    AppMain.Invoke.AudioMgr.playSound('heroStep');
    // The team sets out before the server has answered. If the attack is refused, `settle` ends
    // the march again, otherwise `end` does it after the last fight.
    field.march(team, hold);
    guildWarHelper.attack(
      order,
      (outcome) => this.tell(outcome),
      () => field.settle(),
    );
  }

  /** One fight after the other: who stands in front falls, or doesn't. */
  @isComponentValid
  private tell(outcome: Outcome): void {
    const { hold, field } = this.content;
    const { beaten, taken } = outcome;
    const { defenders } = this;
    // One fight for each beaten defender, and one more that was lost if the hold wasn't taken.
    // With two beaten and the hold not taken there are three, at 0.7, 1.15 and 1.6 seconds, and
    // `end` follows at 2.05.
    const fights = beaten + (taken ? 0 : 1);
    for (let fight = 0; fight < fights; fight++) {
      this.scheduleOnce(
        () => {
          // Those who fell earlier are left out, and the front one is shown with no health. It is
          // a copy, so the stored defenders stay as they were. If the list is shorter than the
          // number of fights, sound and blow still come, but the rows stay.
          const [first, ...others] = defenders.slice(fight);
          AppMain.Invoke.AudioMgr.playSound('hit');
          field.strike(hold);
          if (first && fight < beaten) this.list([{ ...first, health: 0 }, ...others]);
        },
        way + fight * beat,
      );
    }
    this.scheduleOnce(() => this.end(outcome), way + fights * beat);
  }

  /**
   * The key is emptied and the fight remembered before `settle`, so that a redraw that follows
   * asks for the defenders anew and shows the watch button. An outcome without a `uuid` can't be
   * watched and clears the earlier one.
   */
  private end({ beaten, taken, uuid, rewards }: Outcome): void {
    const { hold, field } = this.content;
    this.fought = uuid ? { hold: hold.id, uuid } : undefined;
    this.asked = '';
    field.settle();
    TooltipText.i18nShow(taken ? 'guild_warTaken' : 'guild_warLost', [beaten]);
    if (rewards.length) getItems.show({ getItemList: rewards });
  }

  _onBtnWatchTouchEnd(): void {
    if (this.fought) watchWarFight(this.fought.uuid);
  }
}

/** A team that keeps a stronghold, with what is left of it. */
export class warDefender extends DataThor<Defender> {
  /**
   * Rows without a `userId` are machines: they get a picture and a common name instead of a
   * portrait. A fallen defender stays in its row but fades to an opacity of 110.
   */
  protected override show(defender: Defender): void {
    const { $ui } = this;
    const { userId, nickname = '', power, health } = defender;
    $ui._head.active = Boolean(userId);
    $ui._machine.active = !userId;
    if (userId) $ui._head.$headPrefab.setData({ ...defender, isClickShowInfo: true });
    if (userId) $ui._labName.$i18nLabel.showPlain(nickname);
    else $ui._labName.$i18nLabel.init('guild_warMachines');
    $ui._health.$ProgressBar.progress = health;
    this.node.opacity = health > 0 ? 255 : 110;
    $ui._labPower.$Label.string = power ? CoinTool.overLength(power) : '';
  }
}

/**
 * Portrait and machine picture lie in the same place; `show` makes one of them visible.
 */
const defender = widget(warDefender, 288, 54, [
  framed('ground', 'ui/row', whole),
  placed('_head', head, { left: 6, width: 44, height: 44 }),
  picture('_machine', 'ui/icon/mech', { left: 12, width: 32, height: 32, color: color.dim }),
  text('_labName', { left: 60, width: 130, top: 6, size: 18, weight: 600 }),
  progressBar('_health', { left: 60, width: 130, bottom: 12, height: 7, tint: color.green }),
  text('_labPower', { right: 12, width: 84, size: 20, bold: true, align: 'right' }),
]);

/**
 * The name ends 74 from the right to leave room for the watch button, which takes 12 + 56 = 68.
 * `second` names the lower line of the large button, which `showOrder` fills with the team or the
 * cost.
 */
export default widget(guildWarBuildDetailsPrefab, 312, 530, [
  panel(whole),
  text('_labName', { left: 20, right: 74, top: 14, size: 27, bold: true }),
  iconButton('_btnWatch', 'ui/icon/replay', { right: 12, top: 14, width: 56, height: 52, ink: color.cyan }),
  text('_labOwner', { left: 20, right: 20, top: 50, size: 18, bold: true }),
  fill('ground', color.ink, { left: 1, right: 1, top: 82, height: 62, opacity: 150 }, [
    text('_labPoints', { left: 19, right: 10, top: 8, size: 21, bold: true, color: color.amber }),
    text('_labIncome', { left: 19, right: 10, bottom: 8, size: 17, color: '#b9df1b' }),
  ]),
  text('caption', {
    key: '7_guild108',
    left: 20,
    top: 156,
    width: 150,
    size: 17,
    weight: 600,
    color: color.dim,
  }),
  text('_labCount', { right: 20, top: 156, width: 120, size: 17, bold: true, align: 'right' }),
  list('_defenders', { left: 12, right: 12, top: 184, bottom: 104, cell: defender, gap: 4, empty: 'guild_warNobody' }),
  amberButton('_btnGo', 'guild_warAttack', {
    left: 16,
    width: 280,
    bottom: 16,
    height: 76,
    size: 26,
    second: '_labCost',
  }),
]);

/**
 * Adds the class to the known component names for the type checker; nothing happens at run time.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    guildWarBuildDetailsPrefab: guildWarBuildDetailsPrefab;
  }
}
