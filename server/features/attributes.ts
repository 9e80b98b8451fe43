import { cloneDeep, sumBy } from 'es-toolkit';
import { equipMainAttributes } from '../../src/equipment/powerScore';
import type { HeroData } from '../../src/net/protocol';
import { type AttrMap, getPropertyAddThousand, getServerToClientData } from '../../src/units/attributes';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { calculatorFor } from '../rules/calculator';
import { configTables } from '../rules/tables';

/** Attributes of owned units and equipment, by the rules that the client shows them with. */
export const attributes = feature({
  'game.attrHandler.getAttr': (player, { ids }) => ({
    attrList: ids.map((id) => ({ attr: attributesOf(player, String(id)) })),
  }),

  /** The client tells that its total has changed; what counts is worked out here. */
  'game.attrHandler.updateUserCombat': (player) => {
    const calculator = calculatorFor(player);
    const units = Object.values(player.bag.heroMap);
    player.user.combat = sumBy(units, (unit) => calculator.update(cloneDeep(unit)).combat ?? 0);
    return {};
  },
});

function attributesOf(player: Player, idAlias: string): AttrMap {
  const { heroMap, equipMap } = player.bag;
  if (Object.hasOwn(heroMap, idAlias)) return unitAttributes(player, heroMap[idAlias]);
  if (!Object.hasOwn(equipMap, idAlias)) throw refuse(Code.noSuchThing);
  const equip = equipMap[idAlias];
  const entries = [...equipMainAttributes(configTables, equip), ...equip.randomAttr];
  return getPropertyAddThousand(getServerToClientData(entries));
}

function unitAttributes(player: Player, hero: HeroData): AttrMap {
  return calculatorFor(player).getHeroAllAttrAdded(cloneDeep(hero));
}
