import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { framed, picture, row, text } from '../../foundation/layout/pieces';
import { layerOf } from '../../foundation/loader/layers';

const fadeSeconds = 0.2;
const restSeconds = 1.5;
const most = 3;

/** Beside the title, where the guide neither points nor speaks. */
const card = framed('taskPopup', 'ui/toast', { left: 350, top: 8, width: 300, height: 48, safe: true }, [
  row('line', { left: 24, right: 24, height: 40, gap: 12, justify: 'center' }, [
    picture('tick', 'ui/check', { width: 28, height: 26 }),
    text('name', { size: 20, weight: 600 }),
  ]),
]);

/** Tells for a moment which tasks are done, one after the other. */
export function taskPopup(names: string[]): void {
  const layer = layerOf('_nodeToast');
  for (const name of names) {
    const before = layer?.children.filter((one) => one.name === 'taskPopup').length ?? most;
    if (before >= most) return;
    const node = card();
    node.find('name')!.$i18nLabel.init(name);
    node.opacity = 0;
    layer!.addChild(node);
    tween(node)
      // The one before has gone: two names in one place can't be read.
      .delay(before * (restSeconds + 2 * fadeSeconds))
      .call(() => AppMain.Invoke.AudioMgr.playSound('like'))
      .to(fadeSeconds, { opacity: 255 }, 'sineOut')
      .delay(restSeconds)
      .to(fadeSeconds, { opacity: 0 }, 'sineOut')
      .call(() => node.destroy())
      .start();
  }
}
