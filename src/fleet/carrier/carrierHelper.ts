import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { askServer } from '../../net/askServer';
import type { ItemEntry, Message, Result, RouteName } from '../../net/protocol';
import { requestEach } from '../../net/requestEach';
import { requestOnce } from '../../net/requestOnce';
import { carrierRmHelper } from './carrierRmHelper';

type BattleLineup = Message<'game.shipHandler.setBattleLineup'>;
type ShipRoute = Extract<RouteName, `game.shipHandler.${string}`>;

/**
 * Sends a request of the fleet; `done` runs when it was granted. The open screens then draw what the store holds, after a
 * refusal too.
 */
function send<R extends ShipRoute>(
  route: R,
  message: Message<R>,
  done?: (result: Result<R>) => void,
  request = requestOnce<R>,
): void {
  const drawAgain = () => {
    Event.emit(EventKeyEnum.CARRIERTEAMDETAIL, 'updatePageScienceSkill');
    Event.emit(EventKeyEnum.CARRIERTEAMCAPTAIN, 'updateCaptainStepUpAndTrainUp');
  };
  const granted = (result: Result<R>) => {
    done?.(result);
    drawAgain();
  };
  request(route, message, granted, drawAgain);
}

/** The requests of the carrier, and what it has ready for battle. */
export class carrierHelper {
  static readonly registerReminder = carrierRmHelper.registerReminder;

  /** What the fleet adds to the power of every team. */
  static get combat(): number {
    return AppMain.Invoke.carrierData.getCarrierInfo().combat;
  }

  static isOpen(tech: number): boolean {
    return AppMain.Invoke.carrierData.getCarrierInfo().techMap?.[tech] !== undefined;
  }

  /** The skills that a tech has set for battle, with their places. */
  static skillsOf(tech: number): { id: number; pos: number }[] {
    return Object.values(AppMain.Invoke.carrierData.getCarrierInfo().techMap?.[tech]?.useSkillMap ?? {});
  }

  // ---- the captain

  /** `caller`: whoever is gone when the answer comes hears nothing of it. */
  static upStep(done: () => void, caller: { isValid: boolean }): void {
    send('game.shipHandler.upStep', {}, () => {
      if (caller.isValid) done();
    });
  }

  /** Single lessons may follow one another quickly. */
  static train(toNextLevel: boolean, done?: () => void): void {
    send('game.shipHandler.train', { toNextLevel }, done, toNextLevel ? requestOnce : requestEach);
  }

  // ---- the ships

  static openTech(techId: number, done?: () => void): void {
    send('game.shipHandler.openTech', { techId }, done);
  }

  static openSkill(techId: number, skillId: number, done?: () => void): void {
    send('game.shipHandler.openSkill', { techId, skillId }, done);
  }

  static useSkill(techId: number, skillId: number, done?: () => void): void {
    send('game.shipHandler.useSkill', { techId, skillId }, done);
  }

  /** The order in which the ship releases its skills, by their places, and whether one that isn't ready holds up the next. */
  static get battleLineup(): BattleLineup {
    const { skillSort = [], keepsOrder = false } = AppMain.Invoke.carrierData.getCarrierInfo().battleLineup ?? {};
    return { skillSort, keepsOrder };
  }

  /** `done` hears of a refusal too: the screen then shows what still holds. */
  static setBattleLineup(lineup: BattleLineup, done: () => void): void {
    askServer('game.shipHandler.setBattleLineup', lineup, done, done);
  }

  // ---- tactics

  static openTactics(id: number, done?: () => void): void {
    send('game.shipHandler.openTactics', { id }, done);
  }

  static upTactics(id: number, done?: () => void): void {
    send('game.shipHandler.upTactics', { id }, done);
  }

  static resetTactics(id: number, done?: (returned: ItemEntry[]) => void): void {
    send('game.shipHandler.resetTactics', { id }, ({ rewards = [] }) => done?.(rewards));
  }
}
