/*
 * Asks the loader ahead of time for what a battle will show later. `bringPictures` works from one
 * fight's data and fetches buff icons, the dodge sign, supplies and heads; `bringEnd` works from
 * the whole battle and fetches its closing screens and best units. Neither waits for its loads, so
 * callers can go on at once, and everything is tied to the stage node passed in.
 */
import { compact, uniq } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { bestOf, figureOf } from '../../formation/results/bestUnit';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { supplyPicture } from '../../pve/fortressAssault/pveFASelectSkillItem';
import { pveFortHelper } from '../../pve/fortressAssault/pveFortHelper';
import { BATTLE_SCENE } from '../BattleGNS';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { BattleMgr } from '../BattleMgr';
import { BattleRecordMgr } from '../BattleRecordMgr';
import { endScreens } from '../endScreens';
import type { PlayBattleData } from '../record/PlayBattleData';
import { bringHeads } from '../statistics/bringHeads';
import { buffAttr } from './unit/shownBuffs';

/** Small pictures that a fight shows sooner or later, on bars and boards; `stage` holds them. */
export function bringPictures(stage: Node, reader: PlayBattleData): void {
  const { Loader } = AppMain.Invoke;
  // Buffs without an icon drop out here, so no path is built from a missing name.
  const signs = compact(reader.getAllBuffId().map((buffId) => buffAttr(buffId, 'icon')));
  const icons = signs.map((sign) => `$bundleBattle/buff/${sign}`);
  const isFortress = BattleInfoMgr.getCurBattleScene() === BATTLE_SCENE.PVE_FORT;
  const supplies = isFortress ? pveFortHelper.supplies().map(supplyPicture) : [];
  const dodge = i18nMgr.pathOfPicture('battleStatus/img_shan_bi');
  // Several buffs may share an icon; `uniq` asks for each path once.
  for (const path of uniq([...icons, dodge, ...supplies])) void Loader.bring('picture', path, stage);
  bringHeads(reader.getBattleData(), stage);
}

/** The screens that tell how the battle ends, and its best unit: else its last moment would stand still until they come. */
export function bringEnd(stage: Node): void {
  const { Loader } = AppMain.Invoke;
  const battle = BattleInfoMgr.getCurPlayBattleInfo();
  const isReplay = BattleMgr.isPlayVideo();
  // A replay that will not show its end dialog needs none of this.
  if (!battle || (isReplay && !BattleRecordMgr.isShowVideoEndDlg())) return;
  const { win, lose, winVideo, loseVideo } = endScreens;
  // Both outcomes are fetched, whichever way the battle goes.
  for (const path of isReplay ? [winVideo, loseVideo] : [win, lose]) void Loader.bringScreen(path, stage);
  // A replay brings the best unit of both sides, a battle of one's own only that of side 1.
  for (const side of isReplay ? ([1, 2] as const) : ([1] as const)) {
    const best = bestOf(battle.getBattleInfo(), side);
    if (best) void Loader.bring('skeleton', figureOf(best), stage);
  }
}
