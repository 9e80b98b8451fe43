/*
 * Ties each entry node of the bridge to the prefab path behind it, the reminder kinds that belong
 * to it and the feature that unlocks it, with 0 where no feature is named. The node names are the
 * keys, so a renamed node needs its key renamed too.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';

const folder = 'mainScene/prefabs/carrierPrefab/';

/** Where the bridge leads to, by the entry's node. */
export const ways = {
  _img_fl_mj: {
    path: `${folder}carrierPage/carrierTeamDetailPrefab`,
    kinds: [Kind.CarrierUnLockScience],
    unlock: 0,
  },
  _img_fl_zs: {
    path: `${folder}carrierTactics/carrierTacticsPrefab`,
    kinds: [Kind.CarrierTacticsPage],
    unlock: Feature.tactics,
  },
  _img_fl_zy: { path: `${folder}reinforce/reinforcePrefab`, kinds: [Kind.CarrierReinforce], unlock: Feature.robots },
  _img_fl_ts: { path: `${folder}commander/knowledgePrefab`, kinds: [Kind.CarrierCommander], unlock: 0 },
  _img_fl_jz: {
    path: `${folder}carrierCaptain/carrierTeamCaptainPrefab`,
    kinds: [Kind.CarrierCaptainUpgrade, Kind.CarrierUpgrade],
    unlock: 0,
  },
};

/**
 * Derived from the keys, so a new entry widens this type by itself.
 */
export type WayName = keyof typeof ways;
