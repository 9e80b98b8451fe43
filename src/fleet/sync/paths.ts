export const folder = 'mainScene/prefabs/syncDataPrefab/';

/** What links grow with, and what opens slots. */
export const LINK_CRYSTAL = 38;
