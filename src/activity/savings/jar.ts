/** The jar of the savings, from the lower edge of its picture: where the coins lie, and how high they can. */
export const jar = { width: 320, height: 440, floor: 34, full: 296 } as const;
