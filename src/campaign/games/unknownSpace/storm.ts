/** A wave in space-time. It is held by anchors, set whenever it runs through the calm in the middle. */
export interface Storm {
  /** Speed (radians a second) and beginning of the swings that it consists of. */
  swings: [speed: number, begin: number][];
  /** Half the height of the calm; the wave reaches from -1 to 1. */
  calm: number;
  anchors: number;
}

/** One anchor has to hold before the next can be set. */
export const holdSeconds = 0.4;

export const heightAt = ({ swings }: Storm, seconds: number) =>
  swings.reduce((sum, [speed, begin]) => sum + Math.sin(speed * seconds + begin), 0) / swings.length;

export const isCalm = (storm: Storm, seconds: number) => Math.abs(heightAt(storm, seconds)) <= storm.calm;

/** Whether anchors can have been set at these times, one after the other. */
export const hold = (storm: Storm, times: readonly number[]) =>
  times.every((time, i) => isCalm(storm, time) && time - (times[i - 1] ?? -holdSeconds) >= holdSeconds);
