import type { ReminderProfessionType } from '../data/ReminderProfessionType';

/** Red dots that are shown, or marked, and not counted yet. One leaves the list when its feature arrives; nothing joins it. */
export const dotsToCome: (keyof typeof ReminderProfessionType)[] = ['FETTEROREFAB'];
