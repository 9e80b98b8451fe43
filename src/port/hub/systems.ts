/*
 * Ties each touch area of the hub to its label key, icon, reminder kinds and the door behind it.
 * `satisfies` checks the entries against System yet keeps their exact keys, so SystemName is a
 * union of the names listed here and not just string. A door holds a function, so its path is put
 * together only when `screen` is called.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';
import type { Door } from '../../home/menuButton';

interface System {
  key: string;
  icon: string;
  /**
   * May be empty, as for `_miner`, which then has no reminder kind to show.
   */
  kinds: Kind[];
  door: Door;
}

/** These open over the hub. */
export const popups: readonly string[] = ['_workshop', '_station'];

/**
 * Takes the path below `mainScene/prefabs/`: `workshop/workshop` gives
 * `mainScene/prefabs/workshop/workshop`. Without `unlock` the door names no feature.
 */
const at = (path: string, unlock?: number): Door => ({ unlock, screen: () => `mainScene/prefabs/${path}` });

/** What the space port leads to, by the touch area of each. */
export const systems = {
  _research: {
    key: '7_reserch1',
    icon: 'lab',
    kinds: [Kind.ReserchComplete, Kind.ReserchLock, Kind.ReserchCan, Kind.ReserchTask],
    door: at('reserchPrefab/reserchPrefab', Feature.research),
  },
  _dispatch: {
    key: '1_spacePort_100002',
    icon: 'rocket',
    kinds: [Kind.DispatchIsCanRed, Kind.DispatchIsReceiveRed, Kind.DispatchIsLevelRed],
    door: at('dispatchPrefab/dispatchPrefab', Feature.dispatch),
  },
  _trade: {
    key: '7_trade1',
    icon: 'swap',
    kinds: [Kind.Trade, Kind.TradeServer],
    door: at('spacePortPrefab/tradePrefab/tradeStartPrefab', Feature.trade),
  },
  _workshop: {
    key: '5_spacePort2',
    icon: 'factory',
    kinds: [Kind.Workshop],
    door: at('workshop/workshop', Feature.workshop),
  },
  _facilities: {
    key: '3_workShop3',
    icon: 'wrench',
    kinds: [Kind.WorkshopFacilitiesUpgrade],
    door: at('workshop/workshopFacilities', Feature.workshop),
  },
  _station: {
    key: '3_workShop4',
    icon: 'up',
    kinds: [Kind.WorkshopUpgrade],
    door: at('workshop/workshopUpgrade', Feature.workshop),
  },
  _miner: { key: '1_spacePort_100003', icon: 'target', kinds: [], door: at('spacePortPrefab/ironBallMiner') },
} satisfies Record<string, System>;
export type SystemName = keyof typeof systems;
