import type { TaskProgress } from '../../activity/tasks/taskData';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { StorageEx } from '../../foundation/tools/StorageEx';

const {
  MAINLINECHAPTEREVENTS,
  MAINLINECHAPTERREWARD,
  MAINLINECHAPTERSHOP,
  PRINCIPALBACKCHAPTER,
  PRINCIPALBACKCHAPTERING,
  PRINCIPALBACKCHAPTERSPACETIME,
} = ReminderProfessionType;
const ofState = [
  MAINLINECHAPTERSHOP,
  PRINCIPALBACKCHAPTERSPACETIME,
  MAINLINECHAPTEREVENTS,
  PRINCIPALBACKCHAPTER,
  PRINCIPALBACKCHAPTERING,
];
/** From here on space-time calls for a repair. */
export const highWave = 100;
const visited = '1';

/** The red dots of the campaign map, and of the way that leads to it: something there waits for the player. */
export function registerMapDots(): void {
  const { MainLineManager, taskData } = AppMain.Invoke;
  const waiting = (tasks: TaskProgress[]) => tasks.filter(({ id }) => taskData.isReachByTaskId(id)).length;
  ReminderProxy.registerCommand(MAINLINECHAPTERSHOP, isShopNew);
  ReminderProxy.registerCommand(PRINCIPALBACKCHAPTERSPACETIME, canCalm);
  ReminderProxy.registerCommand(MAINLINECHAPTERREWARD, (chapter) =>
    waiting(MainLineManager.getMainLineTaskType14(Number(chapter) - 1)),
  );
  ReminderProxy.registerCommand(
    MAINLINECHAPTEREVENTS,
    () =>
      Number(isShopNew()) +
      Number(canCalm()) +
      waiting([...MainLineManager.getMainLineTaskType13(), ...MainLineManager.getMainLineTaskType14()]),
  );
}

/** The state of the campaign has changed. */
export function markCampaignDots(): void {
  ReminderProxy.changeValues(ofState);
}

/** Notes on this device whether the player has seen the shop. */
export function setShop(isVisited: boolean): void {
  StorageEx.set(shopKey(), isVisited ? visited : '');
  markCampaignDots();
}

const shopKey = () => `user_${AppMain.Invoke.userData.getUserInfo().userId}_PrincipalSt`;

function isShopNew(): boolean {
  const { threadId = 0 } = AppMain.Invoke.mainLineData.getMainLineInfo();
  const opens = AppMain.Invoke.MainLineManager.setting('principal_open_chapter');
  return threadId >= opens && StorageEx.getString(shopKey()) !== visited;
}

function canCalm(): boolean {
  const { Bag, MainLineManager, mainLineData } = AppMain.Invoke;
  return (
    (mainLineData.getMainLineInfo().waveValue ?? 0) >= highWave && Bag.covers(MainLineManager.price('wave_repair_cost'))
  );
}
