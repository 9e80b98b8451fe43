let isOnMap = false;

/** After a fight the map opens by itself; the answer tells whether it should, once. */
export function comeBackToMap(next = false): boolean {
  const before = isOnMap;
  isOnMap = next;
  return before;
}
