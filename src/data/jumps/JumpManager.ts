import { ActivityHelper } from '../../activity/ActivityHelper';
import { assets } from '../../engine/assets/assets';
import { game } from '../../engine/Game';
import type { Component } from '../../engine/node/Component';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { logger } from '../../foundation/tools/logger';
import { guildAdventureData } from '../../guild/adventure/guildAdventureData';
import { shopPath, shopPrefab } from '../../shop/openShop';
import { Feature } from '../unlocks/Feature';
import { UnlockManager } from '../unlocks/UnlockManager';
import * as to from './jumpIds';

const COMMAND = 'cmdOpen://';

const guildScreens = {
  list: 'mainScene/prefabs/guildPrefab/guildListPrefab',
  hall: 'mainScene/prefabs/guildPrefab/guildPrefab',
  boss: 'mainScene/prefabs/guildPrefab/guildBossPrefab',
  adventure: 'mainScene/prefabs/guildPrefab/guildAdventure/guildAdventurePrefab',
} as const;

/** A screen as a jump addresses it: its bound nodes and its methods by name. */
type JumpTarget = Component & { $ui?: Record<string, Node | undefined> } & Record<string, unknown>;

/** Sends the player to a screen by jump id: a row of the table "jump". */
export class JumpManager {
  /** For each jump, the screens that were open when it began. */
  static jumpUIList: Node[][] = [];

  static jump(jumpId: number | string | null | undefined): void {
    logger.log('jumpId', jumpId);
    if (!jumpId) return logger.warn('-------------------跳转ID未配置');
    const row = AppMain.Invoke.Config.get('jump')?.getRowFromColName('id', jumpId);
    const unlockId = Number(row?.unlock_id);
    if (unlockId && !UnlockManager.getInstance().isUnlockByCfgId(unlockId)) {
      return UnlockManager.getInstance().showUnlockTips(unlockId);
    }
    if (JumpManager.filterJumpId(Number(jumpId))) return;
    const path = row?.prefabPath;
    if (!row || !path) return logger.warn('-------------------跳转配置有误');
    if (!assets.hasPrefab(JumpManager.screenOf(Number(jumpId)))) return TooltipText.i18nShow('ui_notOpen');

    JumpManager.destroyLastUIList();
    JumpManager.jumpUIList.push(JumpManager.getCurUIList());
    JumpManager.closeExistJump(path);
    if (path.startsWith(COMMAND)) return JumpManager.cmdOpen(path.slice(COMMAND.length));
    Event.emit(EventKeyEnum.battleMain_destroy);
    JumpManager.open(row, path);
  }

  /** What the place behind a jump still waits for, as a text with its parameters; null when it is open. */
  static lockOf(jumpId: number): { string: string; params: string[] } | null {
    if (!assets.hasPrefab(JumpManager.screenOf(jumpId))) return { string: 'ui_notOpen', params: [] };
    const unlockId = AppMain.Invoke.Config.getRowAttr('jump', 'id', jumpId, 'unlock_id', true);
    const unlocks = UnlockManager.getInstance();
    return unlockId && !unlocks.isUnlockByCfgId(unlockId) ? unlocks.getI18nUnlockTips(unlockId) : null;
  }

  /** The screen that a jump opens, or a command for this player; empty when there is none. */
  static screenOf(jump: number | string): string {
    if (typeof jump === 'string') return commands[readCommand(jump)[0]]?.screen() ?? '';
    const path = AppMain.Invoke.Config.getRowAttr('jump', 'id', jump, 'prefabPath', true);
    return path?.startsWith(COMMAND) ? JumpManager.screenOf(path.slice(COMMAND.length)) : (path ?? '');
  }

  /** Whether the jump is refused by a rule of its own; the player is told. */
  static filterJumpId(jumpId: number): boolean {
    if (jumpId === to.LIMITED_EVENTS && !ActivityHelper.getLimitTimeActivityList().length) {
      TooltipText.i18nShow('5_jumpFailLimitTimeActivity');
      return true;
    }
    if (jumpId === to.GUILD && !isInGuild()) {
      TooltipText.i18nShow('5_notGuild');
      return true;
    }
    return false;
  }

  /** A battle that plays runs on by itself, as with every jump: screens over its stage would wait for its end. */
  static cmdOpen(command: string): void {
    Event.emit(EventKeyEnum.battleMain_destroy);
    const [name, argument] = readCommand(command);
    commands[name]?.open(argument);
  }

  static closeExistJump(path: string): void {
    const { Loader } = AppMain.Invoke;
    if (Loader.isShowPrefabNode(path)) Loader.endScreen(Loader.findPrefabNode(path)!);
  }

  static getCurUIList(): Node[] {
    return AppMain.Invoke.Loader.getNodeTop()?.children.filter((node) => node.isValid) ?? [];
  }

  /** Closes the screens of earlier jumps once three or more stand above them. */
  static destroyLastUIList(): void {
    const open = JumpManager.getCurUIList().length;
    JumpManager.jumpUIList = JumpManager.jumpUIList.flatMap((snapshot) => {
      const alive = snapshot.filter((node) => node.isValid);
      if (open <= alive.length + 2) return [alive];
      for (const node of alive) AppMain.Invoke.Loader.endScreen(node);
      return [];
    });
  }

  private static open(row: TableRow<'jump'>, path: string): void {
    const parent = String(row.parentType || '0');
    AppMain.Invoke.Loader.loadPrefab(path, parent === '0' ? 'Canvas' : parent, (node) => {
      if (node && row.componentName) armTarget(node, row, path);
    });
  }
}

/** Lets the opened screen start first, then taps its node or calls its method, as the jump's row says. */
function armTarget(node: Node, row: TableRow<'jump'>, path: string): void {
  const componentName = row.componentName;
  const where = `jump.id:${row.id},  prefabPath:${path},  componentName:${componentName}`;
  const component = node.getComponent<JumpTarget>(componentName);
  if (!component) return logger.error(`${where} is null`);
  if (component.started) return runTarget(component, row, where);
  const start = component.start;
  component.start = () => {
    start?.call(component);
    runTarget(component, row, where);
  };
}

function runTarget(component: JumpTarget, row: TableRow<'jump'>, where: string): void {
  const clickNodeName = row.clickNodeName;
  if (clickNodeName) {
    const target = component.$ui?.[clickNodeName];
    if (target) game.touch.tap(target, { simulate_click: true, jumpUI: true });
    return;
  }
  const funName = row.funName;
  if (!funName) return;
  const method = component[funName];
  if (typeof method !== 'function') return logger.error(`${where}, funName:${funName} is null`);
  try {
    method.apply(component, JSON.parse(row.funParams || '[]'));
  } catch (error) {
    logger.error(`${where}, funName:${funName}, funParams parse error`, error);
  }
}

const readCommand = (command: string): string[] => command.split(',').map((part) => part.trim());

interface Command {
  /** What it opens for this player. */
  screen(): string;
  open(argument: string): void;
}

const commands: Record<string, Command | undefined> = {
  guild: {
    screen: () => (isInGuild() ? guildScreens.hall : guildScreens.list),
    open() {
      if (UnlockManager.getInstance().isUnlockByCfgId(Feature.guild)) openFullScreen(this.screen());
    },
  },
  guildBoss: {
    screen: () => (isInGuild() ? guildScreens.boss : guildScreens.list),
    open() {
      openFullScreen(this.screen());
    },
  },
  guildAdventure: {
    screen: () => (isInGuild() ? guildScreens.adventure : guildScreens.list),
    open() {
      if (!isInGuild()) return openFullScreen(guildScreens.list);
      const needed = guildAdventureData.getInstance().getAdventureUnlockLv();
      if ((AppMain.Invoke.guildData.getData()?.level ?? 0) < needed) {
        return TooltipText.i18nShow('9_guild_41', [String(needed)]);
      }
      openFullScreen(guildScreens.hall, () => {
        JumpManager.closeExistJump(guildScreens.adventure);
        AppMain.Invoke.Loader.loadPrefab(guildScreens.adventure, 'Canvas');
      });
    },
  },
  shop: {
    screen: () => shopPath,
    open(tab) {
      JumpManager.closeExistJump(shopPath);
      shopPrefab.show(Number(tab));
    },
  },
};

function isInGuild(): boolean {
  return Boolean(Number(AppMain.Invoke.userData.getUserInfo().guildId ?? 0));
}

function openFullScreen(path: string, onOk?: () => void): void {
  JumpManager.closeExistJump(path);
  AppMain.Invoke.Loader.loadPrefab(path, 'TopFullScreen', onOk);
}
