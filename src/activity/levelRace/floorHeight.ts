/** From one floor of the lift to the next, and the lowest one over the shaft's foot. */
export const floorHeight = 106;
export const lowest = 22;
