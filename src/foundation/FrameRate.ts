/** Frames a second of the three presets. */
export const FrameRate = { low: 30, mid: 45, height: 60 } as const;
