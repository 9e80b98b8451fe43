/** How likely a survey finds the target, a unit (in the normal pool alone) or supplies. */
export const wishChances = { 1: [0.015, 0.085, 0.9], 2: [0.06, 0.94] };
