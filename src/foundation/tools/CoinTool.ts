import { inThousands } from '../../engine/text/inThousands';

const units: [size: number, suffix: string][] = [
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
];

/** Short texts of large counts. Both round down: nobody is shown more than they own. */
export class CoinTool {
  /** For badges and for owned against needed amounts: "9,999", "12.3K", "4.5M". */
  static overLength(count: number | string): string {
    const amount = Number(count) || 0;
    if (Math.abs(amount) < 1e4) return inThousands(amount);
    const [size, suffix] = units.find(([size]) => Math.abs(amount) >= size)!;
    return `${Math.trunc(amount / (size / 10)) / 10}${suffix}`;
  }

  /** For counters: whole, "1,234,567", up to a hundred millions; from there on "123.4M". */
  static carry(count: number | string): string {
    const amount = Number(count) || 0;
    if (Math.abs(amount) < 1e8) return inThousands(Math.trunc(amount));
    return `${inThousands(Math.trunc(amount / 1e5) / 10)}M`;
  }
}
