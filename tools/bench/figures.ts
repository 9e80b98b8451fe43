/** One line of the benchmark's report. */
export interface Figure {
  name: string;
  measured: string;
  /** What it must reach; a figure without one is for information. */
  limit?: string;
  ok: boolean;
}

/** A measured value that must not be more than `limit`. */
export function atMost(limit: number, unit: string, name: string, value: number): Figure {
  const text = (number: number) => `${number < 10 ? Number(number.toFixed(2)) : Math.round(number)}${unit}`;
  return { name, measured: text(value), limit: `at most ${text(limit)}`, ok: value <= limit };
}

export function median(values: number[]): number {
  return [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
}

/** Milliseconds that this process has worked so far, whoever else uses the machine. A page can't tell and takes the clock. */
export function worked(): number {
  if (typeof process === 'undefined') return performance.now();
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000;
}

/** Milliseconds of work that one call of each takes: the median of `rounds`, in which they take turns. */
export function timeEach(rounds: number, calls: number, ...works: ((call: number) => unknown)[]): number[] {
  const times: number[][] = works.map(() => []);
  // The first rounds only warm up.
  for (let round = -2; round < rounds; round++) {
    works.forEach((work, i) => {
      const begin = worked();
      for (let call = 0; call < calls; call++) work(call);
      if (round >= 0) times[i].push((worked() - begin) / calls);
    });
  }
  return times.map(median);
}
