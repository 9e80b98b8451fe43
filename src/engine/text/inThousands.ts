/** How players read a number: 1,234,567. */
export const inThousands = (value: number): string =>
  Number.isInteger(value) && Math.abs(value) < 1000 ? String(value) : value.toLocaleString('en-US');
