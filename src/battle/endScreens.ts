import { assets } from '../engine/assets/assets';
import type { Component } from '../engine/node/Component';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import type { BattleInfo, ItemEntry } from '../net/protocol';
import { BattleMgr } from './BattleMgr';
import type { Settled, SettlementInfo } from './modes/BattleMode';
import type { PlayBattleInfo } from './record/PlayBattleInfo';
import { tellStory } from './wayBack';

/** How a battle ended, as the victory and defeat screens show it. */
export interface BattleEndInfo {
  /** The last fight's id. */
  uuid: string;
  mapId: string;
  bWin: boolean;
  rewards: ItemEntry[];
  /** Before the rewards. */
  beforeEndLevel: number;
  beforeEndExp: number;
  battleInfo: BattleInfo | null;
  pvpPointsInfo?: Settled['pvpPointsInfo'];
  bGiveUp?: true;
}

const folder = 'battleScene/prefabs/battleEnd/';
export const endScreens = {
  win: `${folder}battleEndWin`,
  lose: `${folder}battleEndLose`,
  winVideo: `${folder}battleEndWinVideo`,
  loseVideo: `${folder}battleEndLoseVideo`,
} as const;

interface Circumstances {
  /** The battle ended while its player was elsewhere. */
  isGameHideEnd?: boolean;
  /** The player had come back to it. */
  isBackBattleing?: boolean;
  /** The screen is there, or can't be had: now the stage may go. */
  onOpen?: () => void;
}

export function showBattleEnd(end: BattleEndInfo, settlement: SettlementInfo, about: Circumstances = {}): void {
  const { isGameHideEnd = false, isBackBattleing = false, onOpen } = about;
  const goOn = () => {
    onOpen?.();
    // Or its event would never be over.
    if (BattleMgr.isMainLineBattle(end.mapId)) tellStory(settlement);
  };
  open(end.bWin ? 'win' : 'lose', [end, settlement, isGameHideEnd, isBackBattleing], onOpen, goOn);
}

/** After a replay; `viewer` is the player with whose eyes it is seen. */
export function showReplayEnd(battle: PlayBattleInfo, viewer: number, onOpen: () => void): void {
  open(battle.getWinUserId() === viewer ? 'winVideo' : 'loseVideo', [battle, viewer], onOpen);
}

type EndScreen = Component & { setData(...data: unknown[]): void };

function open(name: keyof typeof endScreens, data: unknown[], onOpen = () => {}, onFail = onOpen): void {
  const path = endScreens[name];
  const show = (node: Node) => {
    onOpen();
    node.getComponent<EndScreen>(path.slice(folder.length))?.setData(...data);
  };
  if (assets.hasPrefab(path)) AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', show, onFail);
  else onFail();
}
