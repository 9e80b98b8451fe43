import dayjs, { type Dayjs, type PluginFunc } from 'dayjs';
import dayOfYear from 'dayjs/plugin/dayOfYear.js';
import isoWeek from 'dayjs/plugin/isoWeek.js';
import utc from 'dayjs/plugin/utc.js';

/** What dayjs hands on to every date made from another one. */
type Kept = { $x: { serverOffset?: number } };

/**
 * Dates in the server's offset. The library's own way there counts in the device's local time, which lacks an hour or has
 * one twice when summer time changes; these count in UTC, moved by the offset, and still stand for their own instant.
 */
const serverOffset: PluginFunc = (_, { prototype }) => {
  const { valueOf: instant, utcOffset } = prototype;
  prototype.valueOf = function (this: Dayjs & Kept) {
    return instant.call(this) - (this.$x.serverOffset ?? 0) * 60_000;
  };
  prototype.utcOffset = function (this: Dayjs & Kept, ...offset: [number]) {
    return offset.length
      ? utcOffset.apply(this, offset)
      : (this.$x.serverOffset ?? (utcOffset as () => number).call(this));
  } as typeof utcOffset;
};

dayjs.extend(utc);
dayjs.extend(isoWeek);
dayjs.extend(dayOfYear);
dayjs.extend(serverOffset);

/** An instant (ms) as a server sees it whose time is so many minutes ahead of UTC. */
export function momentAt(time: number, offset: number): Dayjs {
  const moment = dayjs.utc(time + offset * 60_000) as Dayjs & Kept;
  moment.$x = { serverOffset: offset };
  return moment;
}
