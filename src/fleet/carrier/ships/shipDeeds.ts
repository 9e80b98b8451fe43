import { AppMain } from '../../../foundation/AppMain';
import { openPopup } from '../../../foundation/loader/openPopup';
import { carrierHelper } from '../carrierHelper';
import { activeSkills } from '../FleetRules';
import { type Gain, risesOf } from '../gains/FleetGain';

export const folder = 'mainScene/prefabs/carrierPrefab/carrierPage/';

const attributes = () => AppMain.Invoke.Carrier.getDatasByMotherShipAttribute(AppMain.Invoke.carrierData.getFleet());
export const shipPicture = (ship: number) => `$bundleRes/public/mothership/${ship}`;

/** Activates a ship and shows what it adds. */
export function activateShip(ship: number, done: () => void): void {
  const before = attributes();
  carrierHelper.openTech(ship, () => {
    const name = AppMain.Invoke.Carrier.rules.tech(ship)?.name ?? '';
    const gain: Gain = { picture: shipPicture(ship), name: [name], rises: risesOf(before, attributes()) };
    openPopup(`${folder}carrierPageScienceSuccPrefab`, gain);
    done();
  });
}

/** Activates a skill; with the last one the whole ship is researched. */
export function activateSkill(ship: number, skill: number): void {
  const before = attributes();
  carrierHelper.openSkill(ship, skill, () => {
    const { rules } = AppMain.Invoke.Carrier;
    const row = rules.skill(skill);
    const active = activeSkills(AppMain.Invoke.carrierData.getCarrierInfo().techMap?.[ship]);
    const isComplete = rules.tech(ship)?.skills.every((id) => active.includes(id));
    const gain: Gain = {
      picture: `ui/iconBig/${row?.icon}`,
      name: [row?.name ?? ''],
      rises: risesOf(before, attributes()),
    };
    openPopup(`${folder}${isComplete ? 'carrierPageSuccPrefab' : 'carrierPageScienceSkillSuccPrefab'}`, gain);
  });
}
