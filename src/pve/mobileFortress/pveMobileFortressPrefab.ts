/*
 * Runs the fortress screen: it turns the player's damage of the day into reached marks, a glow
 * that climbs the boss, and the texts beside the ranking. start draws what is known, then asks the
 * server for the state and the ranking; replies, the end of a battle and changes of the user data
 * lead to updateUI or showRanks. A clock swaps the challenge button for a countdown while the boss
 * is away. The first board fetched in a day is kept for damageRanking, and later ones do not
 * replace it here.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { inThousands } from '../../engine/text/inThousands';
import { tween, tweens } from '../../engine/time/Tween';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, showDot } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { Claim } from '../../home/items/rewards/claimRow';
import { claimReward } from '../../net/claimReward';
import type { ItemEntry } from '../../net/protocol';
import { openRanks } from '../../rank/openRanks';
import { RankListType } from '../../rank/RankListType';
import { ownRow, type RankListResult } from '../../rank/records';
import { listRanks } from '../../rank/rows/listRanks';
import { firstClearsPath } from '../annihilation/pveMAwarPrefab';
import { firstClearReward } from '../firstClearReward';
import { showTeam } from '../leader';
import { pveHelper } from '../pveHelper';
import { keepRanking, rankingOfToday } from './damageRanking';
import { pveMobileFortressHelper } from './pveMobileFortressHelper';
import { isDrivenOff, returnOfBoss } from './returnOfBoss';
import { heightOf } from './ruler';

const folder = 'mainScene/prefabs/pveMobileFortressPrefab/';
/**
 * The same height as foot in the layout; if one changes alone, the glow no longer meets the marks.
 */
const foot = 62;

/** A giant on the ice: the damage of the day climbs up its body, and whoever did most leads. */
export class pveMobileFortressPrefab extends Thor {
  /** An amount that was reckoned in thousands: 1.5, 1,500. */
  static get4(amount: string): string {
    return inThousands(Number(amount));
  }

  override start(): void {
    // When this answers true the screen closes before it subscribes, fetches or starts its clock.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.PVE_FORTRESS)) return this.close();
    Event.on(EventKeyEnum.endBattle_callback, this.askForState, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.showMarks();
    showTeam([this.$ui._own0, this.$ui._own1, this.$ui._own2], BATTLE_SCENE.PVE_FORTRESS);
    this.askForState();
    this.watchClock();
    const breath = tween(this.$ui._cold);
    // Up and down by the same 0.004, so the endless loop brings the scale back to where it began
    // every 4 seconds.
    breath.by(2, { scaleY: 0.004 }, 'sineInOut').by(2, { scaleY: -0.004 }, 'sineInOut').forever().start();
  }

  private askForState(): void {
    pveHelper.getList(() => this.updateUI());
    pveMobileFortressHelper.getLocalRankList({ type: RankListType.mobileFortress }, ({ result }) =>
      this.showRanks(result),
    );
  }

  @isComponentValid
  private showRanks(result: RankListResult): void {
    // The end of a fight counts on from the places before it.
    if (!rankingOfToday()) keepRanking(result);
    listRanks(this.$ui._ranks.$ScrollViewE, result.rankList, RankListType.mobileFortress, result);
    const own = ownRow(result);
    this.$ui._own.$ownRank.setData(own, RankListType.mobileFortress);
    this.$ui._labOwn.$i18nLabel.init('4_guild121', [own.rank || 'LAN.4_FORTRESS10']);
  }

  @isComponentValid
  updateUI(): void {
    const { damage, best } = pveMobileFortressHelper.today();
    const { _labToday, _labBest, _next, _labNext, _labLeft, _btnChallenge, _btnFirst } = this.$ui;
    // Takes the first mark above the damage, so the table must be sorted by hurt, as heightOf
    // expects too. A mark met exactly counts as reached, here and in showMarks: damage 3000
    // against marks of 1000, 3000 and 5000 leaves 2000 to go.
    const next = this.marks().find(({ hurt }) => hurt > damage);
    _labToday.$Label.string = CoinTool.overLength(damage);
    _labBest.$Label.string = CoinTool.overLength(best);
    for (const node of [_next, _labNext]) node.active = Boolean(next);
    if (next) _labNext.$i18nLabel.init('sorties_toGo', [CoinTool.overLength(next.hurt - damage)]);
    const [left, total] = [pveMobileFortressHelper.fightsLeft(), pveMobileFortressHelper.fightsToday()];
    _labLeft.$i18nLabel.init('4_MA1', [`${left}/${total}`]);
    lightAmber(_btnChallenge, left > 0);
    showDot(_btnFirst, pveMobileFortressHelper.firstClearsToClaim() > 0);
    this.showMarks();
    this.climb(damage);
  }

  // ---- the marks on its body

  private marks() {
    return rowsOf(AppMain.Invoke.Config, 'fb_world_damage');
  }

  private showMarks(): void {
    const { damage } = pveMobileFortressHelper.today();
    for (const [index, mark] of this.marks().entries()) {
      const isReached = mark.hurt <= damage;
      const open = () => this.showReward(index, mark);
      this.$ui[`_mark${index}`].$pveMFHurtItemPrefab.setData({ ...mark, isReached, open });
      const line = this.$ui[`_line${index}`];
      line.$Sprite.color = isReached ? '#ffe0a0' : '#0f2434';
      line.opacity = isReached ? 230 : 110;
    }
  }

  /** What the day has passed glows. */
  private climb(damage: number): void {
    const { _heat, _today } = this.$ui;
    // With marks of 1000 and 3000 and a damage of 2000, heightOf gives (1 + 1000 / 2000) * 66 =
    // 99, so the glow ends at 62 + 99 = 161.
    const top =
      foot +
      heightOf(
        damage,
        this.marks().map(({ hurt }) => hurt),
      );
    for (const node of [_heat, _today]) tweens.stop(node);
    // Starts from the present height, so an update in mid-climb goes on from there, and downwards
    // when a new day begins at nothing. The tween runs on a plain object; bind ties it to _heat,
    // so that the stop above can reach it.
    const climb = { top: _heat.height };
    tween(climb)
      .bind(_heat)
      .to(0.8, { top }, 'cubicOut', () => {
        // Glow and line follow one value in the same step, so the line stays on the upper edge of
        // the glow.
        _heat.height = climb.top;
        _heat.$Widget.align();
        _today.$Widget.place = { ..._today.$Widget.place, bottom: climb.top };
      })
      .start();
  }

  private showReward(index: number, mark: { hurt: number; show_items: ItemEntry[] }): void {
    // Index 0 gives 82; index 7 would give 544 and is held at 520, where the popup, 132 high, ends
    // at 652 inside the field of 720.
    this.$ui._hurtReward.$pveMFHurtRewardPrefab.toggle(mark, { bottom: Math.min(520, foot + index * 66 + 20) });
  }

  // ---- before the day ends it is driven off

  private watchClock(): void {
    const { _labAway, _btnChallenge } = this.$ui;
    const now = AppMain.Invoke.userData.getServerTime();
    const isAway = isDrivenOff(TimeTool.calendar, now);
    _labAway.active = isAway;
    _btnChallenge.active = !isAway;
    const back = returnOfBoss(TimeTool.calendar, now);
    // While the boss is there, a check each second looks for the moment it is driven off. Then the
    // countdown takes over, and its end calls watchClock again, so one of the two is waiting at a
    // time.
    if (!isAway) return this.scheduleOnce(() => this.watchClock(), 1);
    const key = '4_FORTRESS17';
    _labAway.$Countdown.until(back, { texts: [key, key, key], done: () => this.watchClock() });
  }

  // ---- ways on

  _onBtnChallengeTouchEnd(): void {
    const boss = pveMobileFortressHelper.boss();
    // The button can still be tapped without fights left; the barrier then takes a text key along
    // to the formation instead of stopping here.
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.PVE_FORTRESS,
      battleMode: BATTLE_MODE.ATTACK,
      pveSceneParam: { pveSubType: boss.type, pveFloor: boss.floor },
      npcGroup: boss.unit_id,
      race_priority: [boss.camp_weak, 6],
      barrier: pveMobileFortressHelper.fightsLeft() > 0 ? undefined : ['4_battle7'],
    });
  }

  _onBtnDetailsTouchEnd(): void {
    openRanks('pve4');
  }

  _onBtnRewardsTouchEnd(): void {
    openPopup(`${folder}pveMFRankPrefab`, 'pve4');
  }

  _onBtnNewsTouchEnd(): void {
    openPopup(`${folder}pveMFnewsPrefab`, { floor: pveMobileFortressHelper.boss().floor });
  }

  _onBtnFirstTouchEnd(): void {
    openPopup(firstClearsPath, { claims: () => this.firstClears() });
  }

  private firstClears(): Claim[] {
    const { cleared = 0, paid = [] } = pveMobileFortressHelper.getRecord();
    return rowsOf(AppMain.Invoke.Config, 'fb_worldboss_lev').map((row) => {
      const floor = row.floor;
      // paid is asked first, since a paid floor also lies within cleared. Cleared 5 with paid [1,
      // 2]: floors 1 and 2 are taken, 3 to 5 ready, 6 and up open.
      return {
        title: ['sorties_clearOf', [`LAN.${row.boss_name}`, floor]] as const,
        note: ['sorties_survive'] as const,
        rewards: firstClearReward(floor),
        state: paid.includes(floor) ? 'taken' : floor <= cleared ? 'ready' : 'open',
        claim: () => claimReward('game.mobileFortressHandler.receiveFirstClear', { floor }),
      } satisfies Claim;
    });
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('4_FORTRESS5', 'fb_worldboss_tips');
  }
}
