const PRECISION = 1e6;

/**
 * Products and quotients of decimal numbers are a hair off: 100 × 10.05 is 1005.0000000000001, and
 * 70.07 / 10.01 rounds down to 6. Use it before such a number is rounded, compared, shown or sent.
 */
export const withoutBinaryDust = (value: number) => Math.round(value * PRECISION) / PRECISION;
