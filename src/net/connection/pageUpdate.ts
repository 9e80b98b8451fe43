import { device } from '../../engine/device';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { buildOf } from '../../foundation/page/pageBuild';
import { restart } from '../../sdk/restart';

let isTold = false;

/** The server was updated under the open page. The code of screens that never opened is gone, so it has to start anew. */
export function tellOfUpdate(): void {
  if (isTold) return;
  isTold = true;
  Confirm.show({ strTip: 'ui_updated', bOneBtn: true, isModal: true, cbClickR: restart });
}

/** For when a screen doesn't come: looks whether the page is another one by now. */
export async function checkPage(): Promise<void> {
  const page = await device.fetch(device.address, { cache: 'no-store' }).then(
    (answer) => answer.text(),
    () => '',
  );
  const build = buildOf(page);
  if (device.build && build && build !== device.build) tellOfUpdate();
}
