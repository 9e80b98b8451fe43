/*
 * Sets up the services that code reaches through AppMain.Invoke, so that a test can run stores
 * without the game around them. The given rows go into the ConfigManager, then a maker for each
 * service is registered under the name that callers use. Test files call it once at their top and
 * take the stores they need from the result. Stores such as userData exist once, so what one test
 * writes is still there for the next in that file.
 */
import { taskData } from '../activity/tasks/taskData';
import { mainLineData } from '../campaign/state/mainLineData';
import { principalLineManager } from '../campaign/tables/principalLineManager';
import { ChipManager } from '../equipment/chips/ChipManager';
import { chipData } from '../equipment/chips/chipData';
import { equipData } from '../equipment/equipData';
import { carrierData } from '../fleet/carrier/carrierData';
import { pilotData } from '../fleet/pilots/pilotData';
import { syncData } from '../fleet/sync/syncData';
import { AppMain, type ServiceMakers } from '../foundation/AppMain';
import { ConfigManager } from '../foundation/config/ConfigManager';
import { Event } from '../foundation/EventManager';
import { guildData } from '../guild/guildData';
import { fetterData } from '../units/bonds/fetterData';
import { CardManager } from '../units/CardManager';
import { handbookData } from '../units/handbook/handbookData';
import { heroData } from '../units/heroData';
import { PropertyManager } from './attributes/PropertyManager';
import { BagManager } from './bag/BagManager';
import { bagData } from './bag/bagData';
import { propertyData } from './bag/propertyData';
import { serverRedData } from './reminders/serverRedData';
import { userData } from './userData';

/** For tests: the stores with a few table rows, without a session, a screen or a sound. */
export function useStores(tables: Record<string, object[]>, more: ServiceMakers = {}): AppMain {
  // The rows go in before the makers are registered, so a store that reads a table while it is
  // being made finds them.
  ConfigManager.getInstance().take({ tables });
  // Entries of `more` come last and therefore replace a maker of the same name.
  AppMain.use({
    Config: () => ConfigManager.getInstance(),
    // This is the very object that modules import, so a listener added either way hears the same
    // events.
    Event: () => Event,
    Bag: () => BagManager.getInstance(),
    Card: () => new CardManager(),
    Chip: () => ChipManager.getInstance(),
    PropertyMgr: () => PropertyManager.getInstance(),
    // The chapter condition of an unlock row asks this manager how far the player has come.
    PrincipalLineMgr: () => principalLineManager.getInstance(),
    bagData: () => bagData.getInstance(),
    carrierData: () => carrierData.getInstance(),
    chipData: () => chipData.getInstance(),
    equipData: () => equipData.getInstance(),
    fetterData: () => fetterData.getInstance(),
    guildData: () => guildData.getInstance(),
    handbookData: () => handbookData.getInstance(),
    heroData: () => heroData.getInstance(),
    mainLineData: () => mainLineData.getInstance(),
    pilotData: () => pilotData.getInstance(),
    propertyData: () => propertyData.getInstance(),
    serverRedData: () => serverRedData.getInstance(),
    syncData: () => syncData.getInstance(),
    taskData: () => taskData.getInstance(),
    // Its UTC offset starts as the device's; a test about dates has to set one first.
    userData: () => userData.getInstance(),
    ...more,
  });
  return AppMain.Invoke;
}
