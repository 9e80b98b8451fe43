/** Paths of screens that are still to be built. A screen leaves the list when it arrives; nothing joins it. */
export const screensToCome = ['public/prefabs/itemInfo/itemInfoOtherPrefab'];
