import { AppMain } from '../../foundation/AppMain';
import { StorageEx } from '../../foundation/tools/StorageEx';

const key = () => `${AppMain.Invoke.userData.getUserInfo().userId}auto_resolve`;

/** Whether the first reward of an everyday battle is sold at once: kept on the device, for each player. */
export const autoResolve = {
  isOn: () => Boolean(StorageEx.getString(key())),
  turn(isOn: boolean): void {
    if (isOn) StorageEx.set(key(), 1);
    else StorageEx.remove(key());
  },
};
