import { inThousands } from '../engine/text/inThousands';
import { tween } from '../engine/time/Tween';
import { color } from '../foundation/layout/look';
import { framed, text } from '../foundation/layout/pieces';
import { layerOf } from '../foundation/loader/layers';

const countingSeconds = 0.4;
const restSeconds = 1.2;
/** Above the middle, where no toast stands. */
const place = 150;

const band = framed('combatChange', 'ui/toast', { width: 460, height: 62 }, [
  text('word', { key: 'ui_combatPower', size: 18, color: color.dim, width: 110, align: 'right', centerX: -140 }),
  text('power', { size: 38, bold: true, width: 150, centerX: 0 }),
  text('change', { size: 26, bold: true, width: 120, align: 'left', centerX: 145 }),
]);

interface CombatStep {
  combatOld: number;
  combatNew: number;
  /** Also tells that a change by hand has changed nothing. */
  evenUnchanged?: boolean;
}

/** Shows a new combat power: it counts up from the old one, with the difference beside it. */
export class CombatChange {
  static show({ combatOld, combatNew, evenUnchanged = false }: CombatStep): void {
    const layer = layerOf('_nodeToast');
    const change = Math.round(combatNew - combatOld);
    if (!layer || !(change || evenUnchanged)) return;
    CombatChange.hide();

    const node = band();
    const label = (name: string) => node.getChildByName(name)!.$Label;
    label('change').string = change > 0 ? `+${inThousands(change)}` : change || '';
    label('change').color = change >= 0 ? color.green : color.red;
    node.y = place;
    node.opacity = 0;
    layer.addChild(node);

    const shown = { value: combatOld };
    const draw = () => {
      label('power').string = Math.round(shown.value);
    };
    draw();
    tween(shown).bind(node).delay(0.1).to(countingSeconds, { value: combatNew }, 'sineOut', draw).start();
    tween(node)
      .to(0.15, { opacity: 255 }, 'sineOut')
      .delay(countingSeconds + restSeconds)
      .to(0.25, { opacity: 0, y: place + 20 }, 'sineOut')
      .call(() => node.destroy())
      .start();
  }

  /** Where the change is no longer of interest. */
  static hide(): void {
    layerOf('_nodeToast')?.getChildByName('combatChange')?.destroy();
  }
}
