import { JumpManager } from '../../data/JumpManager';
import { Unlock } from '../../data/Unlock';
import { Touch } from '../../engine/touch/TouchEvent';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { hasWork, redPointMap } from './quickGroups';

interface Entry {
  icon: string;
  key: string;
  unlock?: number;
  /** A jump id, or a command of the jump service. */
  jump: number | string;
}

/** The entries of the menu; most have a red-dot group of their name. */
export const entries: Record<string, Entry> = {
  torvik: { icon: 'units', key: 'ui_units', jump: 2 },
  carrierTeam: { icon: 'carrier', key: 'ui_carrier', unlock: 5, jump: 6 },
  build: { icon: 'build', key: 'ui_build', jump: 60 },
  bag: { icon: 'bag', key: 'ui_bag', jump: 10 },
  task: { icon: 'task', key: 'ui_tasks', jump: 8 },
  expedition: { icon: 'pve', key: 'ui_sorties', unlock: 1, jump: 3 },
  arena: { icon: 'pvp', key: 'ui_arena', unlock: 2, jump: 4 },
  kongjianz: { icon: 'port', key: 'ui_spacePort', unlock: 4, jump: 5 },
  synCenter: { icon: 'sync', key: 'ui_sync', unlock: 6, jump: 7 },
  survey: { icon: 'wish', key: 'ui_wishes', unlock: 15, jump: 50 },
  guild: { icon: 'guild', key: 'ui_guild', unlock: 118, jump: 'guild' },
  friend: { icon: 'friend', key: 'ui_friends', jump: 18 },
  mail: { icon: 'mail', key: 'ui_mail', jump: 9 },
  rec: { icon: 'book', key: 'ui_codex', unlock: 162, jump: 19 },
  wonderAct: { icon: 'gift', key: 'ui_events', unlock: 11, jump: 41 },
  storyCards: { icon: 'copy', key: 'jump_53', jump: 53 },
};

/** The menu of shortcuts that the quick-entry tab unfolds. */
export class quickJumpPrefab extends Thor {
  static override readonly className: string = 'quickJumpPrefab';

  static readonly redPointMap = redPointMap;

  override onLoad(): void {
    Event.on(EventKeyEnum.QUICKJUMPPREFAB, this.refresh, this);
    for (const [group, { jump }] of Object.entries(entries)) {
      this.$ui[`_${group}`].on(Touch.end, () =>
        typeof jump === 'string' ? JumpManager.cmdOpen(jump) : JumpManager.jump(jump),
      );
    }
    this.refresh();
  }

  private refresh(): void {
    for (const group of Object.keys(entries)) {
      const entry = this.$ui[`_${group}`];
      const isOpen = !entry.getComponent(Unlock)?.isLocked;
      entry.getChildByName('ReminderBadge')!.active = isOpen && hasWork(redPointMap[group] ?? []);
    }
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    quickJumpPrefab: quickJumpPrefab;
  }
}
