/** The board on which the machine of the seven days is built, and what stands on it: places and sizes of the pictures. */
export const siteBox = { width: 560, height: 600 } as const;
export const machineBox = { centerX: 0, bottom: 92, width: 402, height: 477 } as const;
export const standBox = { centerX: 0, bottom: 34, width: 480, height: 130 } as const;
export const mastsBox = { centerX: 0, bottom: 84, width: 500, height: 510 } as const;
export const liftBox = { centerX: 0, width: 500, height: 110 } as const;
/** How much of the machine's picture lies under its soles. */
export const soles = 15;
