import { compact } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { BattleInfo, BattlePlayerEntry, BattleShipEntry, BattleUnitEntry } from '../../net/protocol';
import { pvpPointsRaceHelper } from '../../pvp/race/pvpPointsRaceHelper';
import { BATTLE_SCENE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';

const shipHeight = 70;
const unitHeight = 62;
/** Whoever hurts such a boss has won. */
const alwaysWon: number[] = [BATTLE_SCENE.PVE_FORTRESS, BATTLE_SCENE.GUILD_BOSS, BATTLE_SCENE.ACTIVITY_BOSS];

/** A ship or a unit, with the best figures of its side. */
export type StatisticsRow = ({ shipData: BattleShipEntry } | { heroData: BattleUnitEntry }) & {
  atkHurtMax: number;
  defHurtMax: number;
  atkAddHpMax: number;
};

/** What everybody of both sides did in a battle's first fight. */
export class battleStatistics extends DataThor<BattleInfo> {
  static override readonly className: string = 'battleStatistics';

  setBattleInfo(battle: BattleInfo): void {
    this.setData(battle);
  }

  protected override show(battle: BattleInfo): void {
    const [fight] = battle.result;
    if (!fight) return;
    const { _imgBgWin, _imgBgLose, _labRound } = this.$ui;
    const isWon = hasWon(battle);
    _imgBgWin.active = isWon;
    _imgBgLose.active = !isWon;
    _labRound.$i18nLabel.showPlain(String(fight.round));
    this.showOpponent(battle.mapId, isPlayer(fight.userData1) ? fight.userData2 : fight.userData1);
    this.fill('_scrollviewL', rowsOf(fight.shipData1, fight.heroDataArr1));
    this.fill('_scrollviewR', rowsOf(fight.shipData2, fight.heroDataArr2));
  }

  private showOpponent(mapId: string, { userId, nickname, npcId }: BattlePlayerEntry): void {
    const label = this.$ui._labName.$i18nLabel;
    if (!BattleSceneMapIdMgr.parseMapId(mapId).bPVP) return BattleInfoMgr.setBattleNameByMapId(label, mapId);
    label.showPlain(nickname);
    if (npcId) return;
    pvpPointsRaceHelper.getUserInfo({ userId }, (player) => {
      if (this.isValid) label.showPlain(`[s${player.gameId}]${player.nickname}`);
    });
  }

  private fill(name: string, rows: StatisticsRow[]): void {
    const sizeOf = (index: number) => ('shipData' in rows[index] ? shipHeight : unitHeight);
    this.$ui[name].$ScrollViewE.initScrollview(rows, 'battleStatisticsItem', sizeOf);
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}

const isPlayer = ({ userId }: BattlePlayerEntry) => userId === AppMain.Invoke.userData.getUserInfo().userId;

function hasWon({ mapId, winTeamId, result: [fight] }: BattleInfo): boolean {
  if (alwaysWon.includes(BattleInfoMgr.getSceneByMapId(mapId))) return true;
  return isPlayer(winTeamId === 1 ? fight.userData1 : fight.userData2);
}

function rowsOf(ship: BattleShipEntry | undefined, units: (BattleUnitEntry | null)[]): StatisticsRow[] {
  const heroes = compact(units).filter(({ heroId }) => heroId);
  const all = [...(ship?.techId ? [ship] : []), ...heroes];
  const best = (figure: 'atkHurt' | 'defHurt' | 'atkAddHp') => Math.max(0, ...all.map((one) => one[figure] ?? 0));
  const most = { atkHurtMax: best('atkHurt'), defHurtMax: best('defHurt'), atkAddHpMax: best('atkAddHp') };
  return [...(ship?.techId ? [{ shipData: ship, ...most }] : []), ...heroes.map((heroData) => ({ heroData, ...most }))];
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleStatistics: battleStatistics;
  }
}
