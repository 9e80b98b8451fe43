/*
 * Looks up what a tactic is called, looks like and gives at a level, and carries out its
 * activation and its raising. Both go through carrierHelper and open their success popup in the
 * callback. The gains shown there come from comparing the attributes of a level with those of the
 * level before.
 */
import { AppMain } from '../../../foundation/AppMain';
import { openPopup } from '../../../foundation/loader/openPopup';
import type { AttrMap } from '../../../units/power/attributes';
import { carrierHelper } from '../carrierHelper';
import { type Gain, risesOf } from '../gains/FleetGain';

export const folder = 'mainScene/prefabs/carrierPrefab/carrierTactics/';
export const tacticPicture = (id: number) => `$bundleRes/public/img/tacticsIcon/tactics${id}`;
export const nameOf = (id: number) => AppMain.Invoke.Config.getRowAttr('tactics', 'id', id, 'name') ?? '';

/** What a tactic gives to the units of its team at a level. */
export const attributesAt = (id: number, level: number): AttrMap =>
  AppMain.Invoke.Carrier.rules.tacticsLevel(id, level)?.atr ?? {};

/**
 * Empty when the level has no row, so a comparison with the level before needs no check of its
 * own.
 */
export const effectsAt = (id: number, level: number): number[] =>
  AppMain.Invoke.Carrier.rules.tacticsLevel(id, level)?.skill_id ?? [];

/** An effect in words: attribute and amount. */
export function effectWords(skill: number): [key: string, params: string[]] {
  // The effect's row must hold at least one attribute, since the next line takes the first pair
  // apart; further pairs are ignored.
  const value = AppMain.Invoke.Config.getRowAttr('tactics_skill', 'id', skill, 'value') ?? {};
  const [[attr, amount]] = Object.entries(value);
  return ['ui_fleetEffect', [`LAN.${attr}`, AppMain.Invoke.PropertyMgr.shownValue(attr, amount)]];
}

export const effectPicture = (skill: number): string => {
  const [attr] = Object.keys(AppMain.Invoke.Config.getRowAttr('tactics_skill', 'id', skill, 'value') ?? {});
  return AppMain.Invoke.PropertyMgr.getPropertyIcon(attr);
};

/**
 * Compares two neighbouring levels: for level 5 the rises run from 4 to 5, over the attributes
 * that level 5 has.
 */
const gainOf = (id: number, level: number): Gain => ({
  picture: tacticPicture(id),
  name: ['ui_fleetTactic', `LAN.${nameOf(id)}`, level],
  rises: risesOf(attributesAt(id, level - 1), attributesAt(id, level), Object.keys(attributesAt(id, level))),
});

export function activateTactic(id: number): void {
  carrierHelper.openTactics(id, () => openPopup(`${folder}carrierTacticsActiveSuccPrefab`, gainOf(id, 1)));
}

/** A new effect has its own moment, after that of the level. */
export function raiseTactic(id: number): void {
  carrierHelper.upTactics(id, () => {
    // Has to be the raised level already, as everything below compares it with the level before.
    const level = AppMain.Invoke.carrierData.getTacticsLevel(id);
    const known = effectsAt(id, level - 1);
    // With effects 11 before and 11, 12 now, this finds 12. It is undefined when the level brings
    // nothing new, and then closing the popup opens no second one.
    const effect = effectsAt(id, level).find((one) => !known.includes(one));
    openPopup(`${folder}carrierTacticsUpgradeSuccPrefab`, {
      ...gainOf(id, level),
      onClose: () => effect && openPopup(`${folder}carrierTacticsGetSkillSuccPrefab`, effectGain(effect)),
    });
  });
}

function effectGain(skill: number): Gain {
  const { Config } = AppMain.Invoke;
  const value = Config.getRowAttr('tactics_skill', 'id', skill, 'value') ?? {};
  return {
    picture: effectPicture(skill),
    name: [Config.getRowAttr('tactics_skill', 'id', skill, 'name') ?? ''],
    rises: risesOf({}, value, Object.keys(value)),
  };
}
