/*
 * Builds a menu of shortcut buttons from one table and keeps their red dots up to date. The
 * table's keys tie everything together: they name the button nodes, pick the red-dot group and are
 * what `isWaiting` is asked about. The layout creates a node for each key, `onLoad` then wires
 * taps to the jump service, and `refresh` sets the dots at load and again on every quick-jump
 * event.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import * as to from '../../data/jumps/jumpIds';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { Touch } from '../../engine/touch/TouchEvent';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { showDot } from '../../foundation/layout/controls';
import { framed, grid, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { menuButton } from '../menuButton';
import { hasWork, redPointMap } from './quickGroups';

interface Entry {
  icon: string;
  key: string;
  /**
   * The feature that must be open before a dot may show; an entry without one is checked as 0. It
   * holds back the dot, not the tap.
   */
  unlock?: number;
  /** A jump id, or a command of the jump service. */
  jump: number | string;
}

/** The entries of the menu; most have a red-dot group of their name. */
const entries: Record<string, Entry> = {
  torvik: { icon: 'units', key: 'ui_units', jump: to.UNITS },
  carrierTeam: { icon: 'carrier', key: 'ui_carrier', unlock: Feature.carrier, jump: to.CARRIER },
  build: { icon: 'build', key: 'ui_build', jump: to.BUILD },
  bag: { icon: 'bag', key: 'ui_bag', jump: to.BAG },
  task: { icon: 'task', key: 'ui_tasks', jump: to.TASKS },
  expedition: { icon: 'pve', key: 'ui_sorties', unlock: Feature.sorties, jump: to.SORTIES },
  arena: { icon: 'pvp', key: 'ui_arena', unlock: Feature.arena, jump: to.ARENA },
  kongjianz: { icon: 'port', key: 'ui_spacePort', unlock: Feature.spacePort, jump: to.SPACE_PORT },
  synCenter: { icon: 'sync', key: 'ui_sync', unlock: Feature.syncCentre, jump: to.SYNC_CENTRE },
  survey: { icon: 'wish', key: 'ui_wishes', unlock: Feature.survey, jump: to.SURVEY },
  guild: { icon: 'guild', key: 'ui_guild', unlock: Feature.guild, jump: 'guild' },
  friend: { icon: 'friend', key: 'ui_friends', unlock: Feature.friends, jump: to.FRIENDS },
  mail: { icon: 'mail', key: 'ui_mail', jump: to.MAIL },
  rec: { icon: 'book', key: 'ui_codex', unlock: Feature.codex, jump: to.CODEX },
  wonderAct: { icon: 'gift', key: 'ui_events', unlock: Feature.events, jump: to.EVENTS },
  storyCards: { icon: 'copy', key: 'jump_53', jump: to.STORY_CARDS },
};

/** Whether there is something to do behind an entry. What is locked waits in silence. */
export const isWaiting = (group: string): boolean =>
  UnlockManager.getInstance().isUnlockByCfgId(entries[group].unlock ?? 0) && hasWork(redPointMap[group] ?? []);

/** The menu of shortcuts that the quick-entry tab unfolds. */
export class quickJumpPrefab extends Thor {
  static readonly redPointMap = redPointMap;

  /**
   * Expects the layout's nodes to exist already, since it looks each one up by its entry's key.
   */
  override onLoad(): void {
    Event.on(EventKeyEnum.QUICKJUMPPREFAB, this.refresh, this);
    for (const [group, { jump }] of Object.entries(entries)) {
      // The type of `jump` picks the call: a string such as 'guild' goes to `cmdOpen`, a numeric
      // id to `jump`.
      this.$ui[`_${group}`].on(Touch.end, () =>
        typeof jump === 'string' ? JumpManager.cmdOpen(jump) : JumpManager.jump(jump),
      );
    }
    // The event reports later changes, so the first state of the dots has to be set here.
    this.refresh();
  }

  /**
   * Works out every dot anew, so it may run any number of times and also takes away dots whose
   * work is done.
   */
  private refresh(): void {
    for (const group of Object.keys(entries)) showDot(this.$ui[`_${group}`], isWaiting(group));
  }
}

const columns = 4;
/**
 * Rounds up so that a part-filled row gets its full height: 16 entries make 4 rows, and a 17th
 * would open a fifth and raise the height from 392 to 480.
 */
const rows = Math.ceil(Object.keys(entries).length / columns);
const width = columns * 98 - 8 + 48;
const height = rows * 88 - 8 + 48;

/**
 * The buttons must be named `_` plus the entry's key, as `onLoad` and `refresh` find them by that
 * name. `jump` is split off because it isn't part of the look; it serves to name the target
 * screen, which is looked up when `screen` is called.
 */
export default widget(quickJumpPrefab, width, height, [
  framed('panel', 'ui/popup', { ...whole, blocks: true }),
  grid(
    'entries',
    { left: 24, right: 24, top: 24, bottom: 24 },
    Object.entries(entries).map(([group, { jump, ...look }]) =>
      menuButton(`_${group}`, { ...look, screen: () => JumpManager.screenOf(jump) }),
    ),
  ),
]);

/**
 * Adds the class to the engine's table of component names for the type checker; it has no effect
 * at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    quickJumpPrefab: quickJumpPrefab;
  }
}
