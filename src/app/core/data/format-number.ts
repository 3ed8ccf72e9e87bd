/** A money amount in whole hundredths, halves upwards. A text counts as far as it begins with a number. */
export function toHundredths(amount: number | string): number {
  return Math.round(100 * (typeof amount === 'number' ? amount : Number.parseFloat(amount)));
}

/** Sums and products of fractions end a little beside the number that they should give. */
export function withoutNoise(value: number): number {
  return Number(value.toFixed(6));
}

/** A money amount for the screen: "1,234.50". The currency stands before it. */
export function formatNumber(amount: number | string): string {
  return (toHundredths(amount) / 100).toFixed(2).replace(/\B(?=(\d{3})+\.)/g, ',');
}

const decimal = new Intl.NumberFormat('en-US', { maximumFractionDigits: 3 });

/** Points and balances, without needless zeros: "2,500.5". Nothing for what is no number. */
export function formatDecimal(value: number | string | null | undefined): string {
  const text = String(value ?? '').trim();
  return text && Number.isFinite(Number(text)) ? decimal.format(Number(text)) : '';
}
