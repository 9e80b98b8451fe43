const lastGiftDay = 7;

/** The day of the event on which a login gift can be claimed; the last and largest waits for the seventh in any case. */
export const openDayOf = (index: number, gifts: number): number => (index === gifts - 1 ? lastGiftDay : index + 1);
