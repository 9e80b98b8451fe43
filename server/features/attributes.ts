import { sumBy } from 'es-toolkit';
import { equipMainAttributes } from '../../src/equipment/powerScore';
import { type AttrMap, getPropertyAddThousand, getServerToClientData } from '../../src/units/attributes';
import type { HeroCalculator } from '../../src/units/HeroCalculator';
import { strongest } from '../../src/units/strongest';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';
import { calculatorFor } from '../rules/calculator';
import { configTables } from '../rules/tables';

/** Attributes of owned units and equipment, by the rules that the client shows them with. */
export const attributes = feature({
  'game.attrHandler.getAttr': (player, { ids }) => ({
    attrList: ids.map((id) => ({ attr: attributesOf(player, String(id)) })),
  }),

  /** The client tells that its total has changed; what counts is worked out here. */
  'game.attrHandler.updateUserCombat': (player) => {
    const results = resultsFor(player);
    results.combat ??= sumBy(
      strongest(Object.values(player.original.bag.heroMap).map((unit) => results.calculator.update({ ...unit }))),
      ({ combat = 0 }) => combat,
    );
    player.user.combat = results.combat;
    return {};
  },
});

function attributesOf(player: Player, idAlias: string): AttrMap {
  const { heroMap, equipMap } = player.original.bag;
  if (Object.hasOwn(heroMap, idAlias)) {
    const { units, calculator } = resultsFor(player);
    const known = units.get(idAlias) ?? calculator.getHeroAllAttrAdded({ ...heroMap[idAlias] });
    units.set(idAlias, known);
    return known;
  }
  if (!Object.hasOwn(equipMap, idAlias)) throw refuse(Code.noSuchThing);
  const equip = equipMap[idAlias];
  const entries = [...equipMainAttributes(configTables, equip), ...equip.randomAttr];
  return getPropertyAddThousand(getServerToClientData(entries));
}

interface Results {
  user: object;
  calculator: HeroCalculator;
  units: Map<string, AttrMap>;
  combat?: number;
  /** Titles end by themselves. */
  until: number;
}

const lasts = 60_000;
/** What was worked out stays until the record changes: whoever asks again and again holds nobody up. */
const remembered = new WeakMap<PlayerRecord['bag'], Results>();

function resultsFor({ original: { user, bag }, now }: Player): Results {
  const known = remembered.get(bag);
  if (known?.user === user && now < known.until) return known;
  const results = { user, calculator: calculatorFor({ user, bag, now }), units: new Map(), until: now + lasts };
  remembered.set(bag, results);
  return results;
}
