import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import type { AttrMap } from '../../units/power/attributes';
import { FleetRules, type FleetState } from './FleetRules';

/** Reads the tables of the carrier. A rank is named by its number or by that number's text. */
export class CarrierManager {
  static readonly getInstance = once(() => new CarrierManager());

  get rules(): FleetRules {
    return new FleetRules(AppMain.Invoke.Config);
  }

  /** Empty behind the highest rank. */
  GetDatasByStepIcon(step: number | string): string {
    const icon = this.rules.rank(step)?.icon;
    return icon ? `$bundleRes/public/captainRank/${icon}` : '';
  }

  GetDatasByStepTitle(step: number | string): string {
    return this.rules.rank(step)?.title ?? '';
  }

  /** The player level that the next rank asks for. */
  GetDatasByStepLimitLv(step: number | string): number {
    return this.rules.rank(step)?.limit_lev ?? 0;
  }

  /** The price of the next rank; none at the highest. */
  GetDatasByStepCostItems(step: number | string): ItemEntry[] {
    return this.rules.rank(step)?.cost ?? [];
  }

  /** What the captain gets for reaching a rank. */
  getStepRewards(step: number | string): ItemEntry[] {
    return this.rules.rank(step)?.reward ?? [];
  }

  getDatasByMotherShipAttribute(fleet: FleetState): AttrMap {
    return this.rules.attributes(fleet);
  }

  getShips(): TableRow<'mothership_tech'>[] {
    return rowsOf(AppMain.Invoke.Config, 'mothership_tech');
  }

  getDatasByTactics(): TableRow<'tactics'>[] {
    return rowsOf(AppMain.Invoke.Config, 'tactics');
  }

  getDatasByTacticsFetters(): TableRow<'tactics_fetters'>[] {
    return rowsOf(AppMain.Invoke.Config, 'tactics_fetters');
  }

  getDatasByMothershipSkillActive(skill: { id: number; pos?: number }): boolean {
    return Boolean(skill.pos) && this.rules.skill(skill.id) !== null;
  }
}
