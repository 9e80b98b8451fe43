/*
 * Shows one piece as an equipment card. A caller can set it through setData, and from start on a
 * tap on a place of the forge leads to the same method by way of the select event.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { framed, placed, screen, whole } from '../../foundation/layout/pieces';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { equipCardOf } from '../card/equipCard';
import type { EquipRecord } from '../equipData';

/** The piece that is worked on in the forge. */
export class equipPropertyPrefab extends Thor {
  override start(): void {
    // The last argument hands over `this`, which onSelect needs to reach setData.
    Event.on(EventKeyEnum.TORVIK_EQUIP_STRONG_EQUIP_SELECT, this.onSelect, this);
    slideIn(this.node, { x: -40 });
  }

  setData(equip: EquipRecord): void {
    this.$ui._card.$equipCard.setData({ equip });
  }

  private onSelect(change: string, idAlias?: string): void {
    const equip = AppMain.Invoke.equipData.getDataByIdAlias(idAlias ?? '');
    // Other kinds of change, and keys for which no record is found, leave the card as it is.
    if (change === 'equiplistclick' && equip) this.setData(equip);
  }
}

export default screen(equipPropertyPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [placed('_card', equipCardOf(362))]),
]);
