import { ReminderProfessionType as Kind } from '../data/ReminderProfessionType';
import { ReminderProxy } from '../data/ReminderProxy';
import { reinforceHelper } from '../equipment/robots/reinforceHelper';
import { AppMain } from '../foundation/AppMain';
import type { Message } from '../net/protocol';

type BattleLineup = Message<'game.shipHandler.setBattleLineup'>;

/** What the carrier has ready for battle. */
export class carrierHelper {
  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.CarrierReinforce, reinforceHelper.registerReminder);
  }

  static isOpen(tech: number): boolean {
    return AppMain.Invoke.carrierData.getCarrierInfo().techMap?.[tech] !== undefined;
  }

  /** The skills that a tech has set for battle, with their places. */
  static skillsOf(tech: number): { id: number; pos: number }[] {
    return Object.values(AppMain.Invoke.carrierData.getCarrierInfo().techMap?.[tech]?.useSkillMap ?? {});
  }

  /** In which order the ship releases its skills, by their places, and whether one that isn't ready holds up the next. */
  static get battleLineup(): BattleLineup {
    const { skillSort = [], keepsOrder = false } = AppMain.Invoke.carrierData.getCarrierInfo().battleLineup ?? {};
    return { skillSort, keepsOrder };
  }

  /** `done` hears of a refusal too: the screen then shows what still holds. */
  static setBattleLineup(lineup: BattleLineup, done: () => void): void {
    AppMain.Invoke.Net.request('game.shipHandler.setBattleLineup', lineup, done);
  }
}
