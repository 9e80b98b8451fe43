/*
 * Ties the feature-specific fields of the player record to the types that the features themselves
 * declare, each as an optional part. The imports are type-only and vanish at run time, so this
 * table pulls in no feature code and cannot cause an import cycle through it. A change to a
 * feature's type therefore alters what the compiler expects of the record here, without any edit
 * to the table.
 */
import type { ShipData } from '../../fleet/carrier/FleetRules';
import type { Studies } from '../../fleet/carrier/study/studies';
import type { ResearchData } from '../../fleet/research/ResearchRules';
import type { SyncState } from '../../fleet/sync/SyncRules';
import type { GuildWork } from '../../guild/GuildWork';
import type { DispatchData } from '../../port/dispatch/DispatchRules';
import type { TradeData } from '../../port/trade/TradeRules';
import type { WorkShopInfo } from '../../port/workshop/WorkshopRules';
import type { HuntData } from '../../pve/annihilation/hunts';
import type { DimensionWarState } from '../../pve/dimensionWar/runRules';
import type { DrillData } from '../../pve/drill/drills';
import type { PveFortData } from '../../pve/fortressAssault/corridors';
import type { BossRecord } from '../../pve/mobileFortress/bossRecord';
import type { RiftData } from '../../pve/rifts/riftRules';
import type { QualifyingData } from '../../pvp/qualifying/QualifyingData';
import type { FetterInfo } from '../../units/bonds/fetterData';
import type { HandbookProgress } from '../../units/handbook/handbookData';
import type { ReformGroup } from '../../units/reform/reforms';
import { formOf, maybe } from './shapes';

/**
 * A function, because each call needs its own type argument. `Form` exists only for the compiler:
 * no description of its fields is passed on, so a wrong field inside a part cannot be noticed here
 * at run time. `maybe` covers a part that is missing as a whole; where single fields may be
 * missing too, the caller says so with `Partial`, as for `atlasData`.
 */
const part = <Form extends object = Record<string, unknown>>() => maybe(formOf<Form>());

/** The parts of the player record that belong to one feature each. */
export const featureParts = {
  annihilationData: part<HuntData>(),
  atlasData: part<Partial<HandbookProgress>>(),
  commandKnowledgeData: part<Partial<Studies>>(),
  dispatchData: part<DispatchData>(),
  experimentData: part<ResearchData>(),
  guildWork: part<GuildWork>(),
  heroFettersData: part<FetterInfo>(),
  heroSyncData: part<SyncState>(),
  mobileFortressData: part<BossRecord>(),
  planeData: part<DimensionWarState>(),
  pveFortData: part<PveFortData>(),
  pveRiftData: part<RiftData>(),
  /** The points race: when somebody last attacked the player's defence, and all fights won. */
  pvpIngData: part<{ attackedAt?: number; totalWinCount?: number }>(),
  pvpQualifyingData: part<Partial<QualifyingData>>(),
  reformData: part<Record<string, ReformGroup>>(),
  shipData: part<ShipData>(),
  tradeData: part<TradeData>(),
  virtualDrillData: part<{ battleData?: DrillData }>(),
  workShopData: part<WorkShopInfo>(),
};
