/*
 * Holds the trade state and is the one place where the trade screens read it, format it and send
 * requests. Changes come in through onTradeChange, which merges them into the shared state; the
 * request methods do not write it themselves. The rest looks up cities, goods and events in the
 * config tables, and registers the red dots. Everything is static, so all screens see the same
 * state.
 */
import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { type TradeData, TradeRules } from './TradeRules';

/** What a city's news tell. */
export interface CityNews {
  /**
   * The eventId in the state's eventMap is matched against this.
   */
  id: number;
  label_desc: string;
  desc: string;
  /** 2: bad news, on red. */
  citySignType: number;
  /** Change of the prices in percent. */
  price: number;
}

/** Trade between the cities: its state and its requests. */
export class tradeHelper {
  private static readonly state = new PushedState('tradeData');

  /**
   * Built anew at each read, so it works on the config as it is at that time.
   */
  static get rules(): TradeRules {
    return new TradeRules(AppMain.Invoke.Config);
  }

  static isStarted(): boolean {
    // The market serves as the mark of a started trade.
    return tradeHelper.state.record.market !== undefined;
  }

  /** Whole once the player has started; before that it is empty. */
  static getSerData(): TradeData {
    // The cast checks nothing. Code that may run before the start has to allow for missing fields,
    // as newsOf does with eventMap.
    return tradeHelper.state.record as TradeData;
  }

  /**
   * An unknown city gives empty strings instead of failing.
   */
  static getTradeCityData(city: string): { citySp: string; cityName: string } {
    const row = tradeHelper.rules.city(city);
    return {
      citySp: row?.citySp ?? '',
      cityName: row?.cityName ?? '',
    };
  }

  static getEventConfigData(eventId: number): CityNews | null {
    return AppMain.Invoke.Config.get('tradeEvent')?.getRowFromColName('id', eventId) ?? null;
  }

  /** Nothing for a city without news. */
  static newsOf(city: string): CityNews | null {
    const event = tradeHelper.getSerData().eventMap?.[city];
    // Gives null as well when the event's id has no row in the table.
    return event ? tradeHelper.getEventConfigData(event.eventId) : null;
  }

  /**
   * The id must exist: the exclamation marks just quiet the type checker, and pictureOf would
   * throw on a missing row. Number lets ids that come as text match too.
   */
  static goods(id: number | string): TableRow<'tradeGoods'> {
    return AppMain.Invoke.Config.get('tradeGoods')!.getRowFromColName('id', Number(id))!;
  }

  static pictureOf(good: number): string {
    return `$bundleRes/public/itemIcon/${tradeHelper.goods(good).img}`;
  }

  /** Money counts in thousands. */
  static money(amount: number): string {
    // Zero gets no unit; a missing amount also ends up here.
    if (!amount) return '0';
    const sum = Math.abs(amount);
    const sign = amount < 0 ? '-' : '';
    // The sign is taken off first so that losses pick their unit by size. An amount of 2340000
    // gives 2.34B, -12500 gives -12.5M and 950 gives 950K.
    if (sum >= 1e6) return `${sign}${(sum / 1e6).toFixed(2)}B`;
    return sign + (sum >= 1000 ? `${(sum / 1000).toFixed(1)}M` : `${sum}K`);
  }

  /** With its sign, for what is won or lost. */
  static gain(amount: number): string {
    // Just the plus is added, as money brings the minus: 1500 gives +1.5M, -1500 gives -1.5M and 0
    // gives +0.
    return (amount >= 0 ? '+' : '') + tradeHelper.money(amount);
  }

  /**
   * Takes just the fields that changed.
   */
  static onTradeChange(delta: Partial<TradeData>): void {
    tradeHelper.state.merge(delta);
  }

  // ---- requests; the callbacks run once they were granted and the state has changed

  static begin(done: () => void): void {
    requestOnce('game.tradeHandler.start', {}, done);
  }

  /**
   * Unlike buying and selling, a roll or a journey also tells its caller of a refusal.
   */
  static roll(done: (legs: number) => void, refused: () => void): void {
    requestOnce('game.tradeHandler.roll', {}, ({ roll }) => done(roll), refused);
  }

  static travel(city: string, done: (rewards: ItemEntry[]) => void, refused: () => void): void {
    requestOnce('game.tradeHandler.travel', { city }, ({ rewards }) => done(rewards), refused);
  }

  static buy(good: number, num: number, done: () => void): void {
    requestOnce('game.tradeHandler.buy', { good, num }, done);
  }

  static sell(good: number, num: number, done: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.tradeHandler.sell', { good, num }, ({ rewards }) => done(rewards));
  }

  static claimSeason(done: (rank: number, rewards: ItemEntry[]) => void): void {
    requestOnce('game.tradeHandler.seasonReward', {}, ({ rank, rewards }) => done(rank, rewards));
  }

  static hasSeasonReward(): boolean {
    // Compares with false itself, so a state without a last season, or without the mark, counts as
    // no reward.
    return tradeHelper.getSerData().last?.isPaid === false;
  }

  // ---- red dots

  static registerReminder(): void {
    // A locked feature shows no dot. Once unlocked, the dot calls the player to start, and after
    // that it stays while dice are left. The start is tested first because dice may be missing
    // before it.
    ReminderProxy.registerCommand(Kind.Trade, () => {
      if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.trade)) return false;
      return !tradeHelper.isStarted() || tradeHelper.getSerData().dice > 0;
    });
    // Can be handed over bare because the method names tradeHelper and does not use this.
    ReminderProxy.registerCommand(Kind.TradeServer, tradeHelper.hasSeasonReward);
  }
}
