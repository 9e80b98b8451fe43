import { equipMainAttributes } from '../../src/equipment/powerScore';
import { type AttrMap, getPropertyAddThousand, getServerToClientData } from '../../src/units/power/attributes';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { configTables } from '../rules/tables';
import { attributesOfUnit } from './power';

/** Attributes of owned units and equipment, by the rules that the client shows them with. */
export const attributes = feature({
  'game.attrHandler.getAttr': (player, { ids }) => ({
    attrList: ids.map((id) => ({ attr: attributesOf(player, String(id)) })),
  }),

  /** The client tells that its total has changed. What counts is worked out after every request. */
  'game.attrHandler.updateUserCombat': () => ({}),
});

function attributesOf(player: Player, idAlias: string): AttrMap {
  const { heroMap, equipMap } = player.original.bag;
  if (Object.hasOwn(heroMap, idAlias)) return attributesOfUnit(player.original, heroMap[idAlias], player.now);
  if (!Object.hasOwn(equipMap, idAlias)) throw refuse(Code.noSuchThing);
  const equip = equipMap[idAlias];
  const entries = [...equipMainAttributes(configTables, equip), ...equip.randomAttr];
  return getPropertyAddThousand(getServerToClientData(entries));
}
