import { compact } from 'es-toolkit';
import { ActivityHelper } from '../activity/ActivityHelper';
import { lastWord } from '../campaign/talk/lastWord';
import type { plotTipsPrefab } from '../campaign/talk/plotTipsPrefab';
import { assets } from '../engine/assets/assets';
import type { Node } from '../engine/node/Node';
import { tween } from '../engine/time/Tween';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import type { ParentName, ScreenNode } from '../foundation/loader/LoaderManager';
import { BATTLE_SCENE } from './BattleGNS';
import { BattleSceneMapIdMgr } from './BattleSceneMapIdMgr';
import { modeOf } from './modes';
import type { ModeScreens, SettlementInfo } from './modes/BattleMode';

const campaignMap = 'mainScene/prefabs/mainLinePrefab/mainLinePrefab';
const storyView = 'CampaignScreen';
const dialogue = 'public/prefabs/plotTipsPrefab';
const events = 'mainScene/prefabs/ActivityPrefab/limitTimeActivities/limitTimeActivities';
const campaignTalk = 1;

/** Opens the screen of the mode that the battle came from. */
export async function afterBattle(mapId: string, settlement: SettlementInfo, onDone: () => void): Promise<void> {
  const place = BattleSceneMapIdMgr.parseMapId(mapId);
  const { activityOf, screens } = modeOf(place.battleScene) ?? {};
  if (place.battleScene === BATTLE_SCENE.MAIN) await backToCampaign(settlement);
  else if (activityOf) return ActivityHelper.openUIByActivityId(activityOf(place), onDone);
  else if (screens) await openScreens(screens);
  else return;
  onDone();
}

/** What `afterBattle` will open. */
export function screensAfter(mapId: string): string[] {
  const { battleScene } = BattleSceneMapIdMgr.parseMapId(mapId);
  if (battleScene === BATTLE_SCENE.MAIN) return [campaignMap];
  const { activityOf, screens } = modeOf(battleScene) ?? {};
  return activityOf ? [events] : compact([screens?.behind, screens?.screen]);
}

/** The player sees the mode's own screen at once, and finds the one behind it later. */
async function openScreens({ behind, screen, isPopup, onlyInGuild }: ModeScreens): Promise<void> {
  if (onlyInGuild && !AppMain.Invoke.userData.getUserInfo().guildId) return;
  const back = behind ? await open(behind, 'TopFullScreen') : null;
  if (back && !isPopup) back.opacity = 0;
  await open(screen, isPopup ? 'Canvas' : 'TopFullScreen');
  if (back) showAgain(back);
}

/** What a full screen covers shows itself when that closes. */
function showAgain(screen: ScreenNode): void {
  if (screen.isValid && !screen.isCovered) screen.opacity = 255;
}

async function backToCampaign(settlement: SettlementInfo): Promise<void> {
  if (tellStory(settlement)) return;
  // It is told below: the map needn't see to it.
  lastWord.forget();
  const map = await open(campaignMap, 'TopFullScreen');
  if (map) map.opacity = 0;
  // The last word is about an event that went well.
  await new Promise<void>((resolve) => {
    if (!settlement.bWin || !talkAfter(settlement, resolve)) resolve();
  });
  if (map) showAgain(map);
}

/** A view of the story that lies below, the map or the cards, follows the event to its end. */
export function tellStory(settlement: SettlementInfo): boolean {
  const screens = AppMain.Invoke.Loader.getNodeTop()?.children ?? [];
  if (!screens.some((node) => node.getComponent(storyView))) return false;
  Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', settlement, true);
  return true;
}

/** After a victory. Without a view of the story the event's people have the last word. */
export function playAfterTalk(settlement: SettlementInfo, onDone: () => void): void {
  if (tellStory(settlement)) return onDone();
  const talk = talkAfter(settlement, fadeCanvasIn);
  if (talk) void talk.then(onDone);
  else onDone();
}

/** Plays the dialogue after the settled event; null when it has none. */
function talkAfter({ event_id }: SettlementInfo, endEvent: () => void): Promise<void> | null {
  const event = Number(event_id) || 0;
  const after_talk_id = lastWord.of(event);
  if (!after_talk_id || !assets.hasPrefab(dialogue)) return null;
  return open(dialogue, 'Canvas').then((node) => {
    const screen = node?.getComponent<plotTipsPrefab>('plotTipsPrefab');
    if (screen) screen.setData({ event_id: event, plotType: campaignTalk, after_talk_id, endEvent });
    else endEvent();
  });
}

function fadeCanvasIn(): void {
  const canvas = AppMain.Invoke.Loader.getNodeTop()?.parent;
  if (!canvas) return;
  canvas.opacity = 0;
  tween(canvas).to(0.3, { opacity: 255 }).start();
}

/** A screen that can't be had is passed over: the player must not be left without any. */
async function open(path: string, layer: ParentName): Promise<Node | null> {
  if (!assets.hasPrefab(path)) return null;
  const opened = await AppMain.Invoke.Loader.promiseLoadPrefab(path, layer).catch(() => null);
  return opened?.prefabNode ?? null;
}
