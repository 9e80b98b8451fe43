import { AppMain } from '../foundation/AppMain';
import { StorageEx } from '../foundation/tools/StorageEx';

/** Something that players turn on and off for good: this device remembers it for each of them. */
export function ownSwitch(name: string) {
  const key = () => `${AppMain.Invoke.userData.getUserInfo().userId}${name}`;
  return {
    isOn: () => Boolean(StorageEx.getString(key())),
    turn(isOn: boolean): void {
      if (isOn) StorageEx.set(key(), 1);
      else StorageEx.remove(key());
    },
  };
}
