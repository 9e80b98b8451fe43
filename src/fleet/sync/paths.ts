export const folder = 'mainScene/prefabs/syncDataPrefab/';

/** What links grow with, and what opens slots. */
export const LINK_CRYSTAL = 38;

/** Levels that the sync centre gives, wherever they stand. */
export const syncedColor = '#b9df1b';
