import { NextMoment } from '../../data/clock/NextMoment';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import type { Errand } from '../GuildWork';
import { ownWork } from '../ownWork';

export const errands = (): Errand[] => ownWork.interior?.errands ?? [];
export const isBack = ({ endTime }: Errand): boolean =>
  endTime > 0 && endTime <= AppMain.Invoke.userData.getServerTime();
export const isWaiting = ({ endTime }: Errand): boolean => endTime === 0;

/** The dot appears at the moment when somebody comes back. */
export const nextReturn = new NextMoment(
  () => errands().map(({ endTime }) => endTime),
  () => ReminderProxy.changeValue(Kind.GuildInterior),
);

/** Units that nobody has sent out, those first that are missed least. */
export function unitsFor(count: number): string[] | null {
  const busy = errands().flatMap(({ heroIds }) => heroIds);
  const free = AppMain.Invoke.heroData.selectHeros({}).filter(({ idAlias }) => !busy.includes(idAlias));
  const chosen = free.sort((a, b) => a.level * a.star - b.level * b.star).slice(0, count);
  return chosen.length === count ? chosen.map(({ idAlias }) => idAlias) : null;
}

/** What the next level of the interior costs; nothing at the last one. */
export const interiorCost = () =>
  AppMain.Invoke.Config.get('guildInteriorLevel')?.getRowFromColName('level', ownWork.interior?.level ?? 1)?.cost ?? [];
