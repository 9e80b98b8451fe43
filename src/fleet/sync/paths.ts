/**
 * Ends in a slash, so a name can follow directly.
 */
export const folder = 'mainScene/prefabs/syncDataPrefab/';
