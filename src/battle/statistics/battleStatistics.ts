/*
 * Shows the figures of a battle's first fight, side by side for both teams. `setBattleInfo` hands
 * the battle to the data screen, and `show` then picks the result band, names the opponent and the
 * sides, and fills both lists. `rowsOf` turns a side's ship and units into rows which also carry
 * the side's best figures, so that each row can scale its bars without knowing the others. Who
 * counts as the player is decided by user id throughout.
 */
import { compact } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, row, screen, text, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { BattleInfo, BattlePlayerEntry, BattleShipEntry, BattleUnitEntry } from '../../net/protocol';
import { pvpPointsRaceHelper } from '../../pvp/race/pvpPointsRaceHelper';
import { BATTLE_SCENE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { showCaptain } from '../showCaptain';
import statisticsRow from './battleStatisticsItem';

/**
 * Both heights go to the scroll view through `sizeOf`; a cell's own layout is 62 high.
 */
const shipHeight = 70;
const unitHeight = 62;
/** Whoever hurts such a boss has won. */
const alwaysWon: number[] = [BATTLE_SCENE.PVE_FORTRESS, BATTLE_SCENE.GUILD_BOSS, BATTLE_SCENE.ACTIVITY_BOSS];

/** A ship or a unit, with the best figures of its side. */
export type StatisticsRow = ({ shipData: BattleShipEntry } | { heroData: BattleUnitEntry }) & {
  /**
   * The three maxima are the same in every row of a side, and are 0 when nobody has such a figure.
   */
  atkHurtMax: number;
  defHurtMax: number;
  atkAddHpMax: number;
};

/** What everybody of both sides did in a battle's first fight. */
export class battleStatistics extends DataThor<BattleInfo> {
  setBattleInfo(battle: BattleInfo): void {
    this.setData(battle);
  }

  protected override show(battle: BattleInfo): void {
    const [fight] = battle.result;
    // A battle without results leaves the screen as it was laid out; `hasWon` below relies on
    // there being a first fight.
    if (!fight) return;
    const { _imgBgWin, _imgBgLose, _labRound } = this.$ui;
    const isWon = hasWon(battle);
    _imgBgWin.active = isWon;
    _imgBgLose.active = !isWon;
    _labRound.$i18nLabel.showPlain(fight.round);
    // If the player isn't on the first side, that side is named, also in a battle between two
    // others.
    this.showOpponent(battle.mapId, isPlayer(fight.userData1) ? fight.userData2 : fight.userData1);
    this.showSides([fight.userData1, fight.userData2]);
    this.fill('_scrollviewL', rowsOf(fight.shipData1, fight.heroDataArr1));
    this.fill('_scrollviewR', rowsOf(fight.shipData2, fight.heroDataArr2));
  }

  private showOpponent(mapId: string, { userId, nickname, npcId }: BattlePlayerEntry): void {
    const label = this.$ui._labName.$i18nLabel;
    // The nickname stands at once and stays for an NPC in PvP. Outside PvP the map's name replaces
    // it, and for a real player the fuller name follows when the answer comes.
    showCaptain(label, nickname);
    if (!BattleSceneMapIdMgr.parseMapId(mapId).bPVP) return BattleInfoMgr.setBattleNameByMapId(label, mapId);
    if (npcId) return;
    pvpPointsRaceHelper.getUserInfo({ userId }, ({ result: player }) => {
      // The answer may come after the screen has closed.
      if (this.isValid) label.showPlain(`[s${player.gameId}]${player.nickname}`);
    });
  }

  /** In a battle of others both have their names. */
  private showSides(sides: BattlePlayerEntry[]): void {
    // If the player takes part, both labels get fixed texts for own and other side; otherwise the
    // nicknames tell them apart.
    const isOwn = sides.some(isPlayer);
    sides.forEach((one, index) => {
      const { $i18nLabel, $Label } = this.$ui[`_labSide${index + 1}`];
      $Label.color = isPlayer(one) ? color.cyan : color.text;
      if (isOwn) $i18nLabel.init(isPlayer(one) ? '3_embattle1' : '3_embattle2');
      else $i18nLabel.showPlain(one.nickname);
    });
  }

  private fill(name: string, rows: StatisticsRow[]): void {
    // The row's key tells the kind: 70 for a ship, 62 for a unit.
    const sizeOf = (index: number) => ('shipData' in rows[index] ? shipHeight : unitHeight);
    this.$ui[name].$ScrollViewE.initScrollview(rows, 'battleStatisticsItem', sizeOf);
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}

const isPlayer = ({ userId }: BattlePlayerEntry) => userId === AppMain.Invoke.userData.getUserInfo().userId;

/**
 * Needs a first fight. Apart from the bosses above, the player has won when the winning side is
 * theirs; any `winTeamId` but 1 means the second side.
 */
function hasWon({ mapId, winTeamId, result: [fight] }: BattleInfo): boolean {
  if (alwaysWon.includes(BattleInfoMgr.getSceneByMapId(mapId))) return true;
  return isPlayer(winTeamId === 1 ? fight.userData1 : fight.userData2);
}

function rowsOf(ship: BattleShipEntry | undefined, units: (BattleUnitEntry | null)[]): StatisticsRow[] {
  // Empty places come as null or without a `heroId`, and neither may become a row.
  const heroes = compact(units).filter(({ heroId }) => heroId);
  const all = [...(ship?.techId ? [ship] : []), ...heroes];
  // The leading 0 keeps an empty side from yielding -Infinity, and a missing figure counts as 0:
  // 300, 1200 and none give 1200.
  const best = (figure: 'atkHurt' | 'defHurt' | 'atkAddHp') => Math.max(0, ...all.map((one) => one[figure] ?? 0));
  const most = { atkHurtMax: best('atkHurt'), defHurtMax: best('defHurt'), atkAddHpMax: best('atkAddHp') };
  // The ship comes first, and only if it has a `techId`, just as in `all`; otherwise the maxima
  // would count a ship that isn't listed.
  return [...(ship?.techId ? [{ shipData: ship, ...most }] : []), ...heroes.map((heroData) => ({ heroData, ...most }))];
}

const side = { width: 552, top: 90, bottom: -4, cell: statisticsRow, gap: 6 };
/** Warm after a victory, cold after a defeat. */
const band = { left: -23, right: -23, top: -16, height: 50 };
/**
 * 80 of indent and 472 of width make up the list's 552, so the headings stand over the figures and
 * not over the icon.
 */
const heads = (name: string, place: object) =>
  row(name, { ...place, top: 66, width: 472, height: 22, gap: 12, share: true }, [
    text('attack', { key: 'ui_damageDealt', size: 16, color: color.dim }),
    text('defence', { key: 'ui_damageTaken', size: 16, color: color.dim }),
    text('cure', { key: 'ui_healing', size: 16, color: color.dim }),
  ]);

/**
 * The second side starts at 580, which leaves 28 between the two columns of 552 for the dividing
 * line.
 */
export default screen(battleStatistics, [
  popup('3_battleEnd6', { width: 1180, height: 680 }, [
    fill('_imgBgWin', color.amber, { ...band, opacity: 62 }),
    fill('_imgBgLose', '#5f7a90', { ...band, opacity: 80 }),
    row('title', { top: -8, height: 34, gap: 12, fit: true }, [
      text('versus', { key: '3_battleStatistics2', size: 20, color: color.dim }),
      text('_labName', { size: 26, bold: true }),
    ]),
    box('rounds', { right: 0, top: -4, width: 200, height: 26 }, [
      row('line', { ...whole, gap: 6, justify: 'end' }, [
        text('caption', { key: '3_battleStatistics1', size: 18, color: color.dim }),
        text('_labRound', { size: 20, bold: true }),
      ]),
    ]),
    text('_labSide1', { left: 0, top: 40, width: 552, size: 19, bold: true }),
    text('_labSide2', { left: 580, top: 40, width: 552, size: 19, bold: true }),
    heads('headsL', { left: 80 }),
    heads('headsR', { right: 0 }),
    list('_scrollviewL', { ...side, left: 0 }),
    fill('line', color.line, { width: 1, top: 44, bottom: 0 }),
    list('_scrollviewR', { ...side, right: 0 }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleStatistics: battleStatistics;
  }
}
