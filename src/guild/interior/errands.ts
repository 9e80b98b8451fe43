import { NextMoment } from '../../data/clock/NextMoment';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import type { Errand } from '../GuildWork';
import { ownWork } from '../ownWork';

export const errands = (): Errand[] => ownWork.interior?.errands ?? [];
export const isBack = ({ endTime }: Errand): boolean =>
  endTime > 0 && endTime <= AppMain.Invoke.userData.getServerTime();

/** The dot appears at the moment when somebody comes back. */
export const nextReturn = new NextMoment(
  () => errands().map(({ endTime }) => endTime),
  () => ReminderProxy.changeValue(Kind.GuildInterior),
);

/** Whom an errand that waits can take of those at home, first those that are missed least; nothing where they are too few. */
export function unitsToSend({ id, endTime }: Errand): string[] | null {
  const count = AppMain.Invoke.Config.getRowAttr('guildInteriorTask', 'id', id, 'units') ?? 1;
  const busy = errands().flatMap(({ heroIds }) => heroIds);
  const free = AppMain.Invoke.heroData.selectHeros({}).filter(({ idAlias }) => !busy.includes(idAlias));
  const chosen = free.sort((a, b) => a.level * a.star - b.level * b.star).slice(0, count);
  return !endTime && chosen.length === count ? chosen.map(({ idAlias }) => idAlias) : null;
}

/** What the next level of the interior costs; nothing at the last one. */
export const interiorCost = () =>
  AppMain.Invoke.Config.get('guildInteriorLevel')?.getRowFromColName('level', ownWork.interior?.level ?? 1)?.cost ?? [];
