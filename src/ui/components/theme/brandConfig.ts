/*
 * Gives the fonts and colours of one bank as plain data. The colour part is checked against
 * ColorConfig, and ColorConfigScheme can derive a full set of colours from it.
 */
import type { ColorConfig } from './ColorConfig';

/**
 * Each step is darker than the one before. Applied with brighten from colorMath, -4 takes 10.2 off
 * each channel and -16 takes 40.8.
 */
const standardVariations = {
  variation1: { value: -4 },
  variation2: { value: -10 },
  variation3: { value: -16 },
};

/**
 * The muted colours and the muted action colours share these values, so a change here affects
 * both.
 */
const muteVariations = {
  first: { lightenValue: 83, desaturationValue: 68 },
  second: { lightenValue: 79, desaturationValue: 68 },
};

/**
 * The green spot colour and brandCTA have the same value but are written separately, so changing
 * one leaves the other. Of the common colours six use brand1, two brandCTA and one brand3; none
 * refers to brand2, whose variations also go in smaller steps than the standard ones.
 */
const colorConfig: ColorConfig = {
  identity: {
    brandColors: {
      brand1: '#E7E2D9',
      brand2: '#CFC4AC',
      brand3: '#8A7E73',
      brandCTA: '#1CB78D',
    },
    foregroundColors: { light: '#FFFFFF', dark: '#000000' },
    spotColors: { red: '#EF4E45', green: '#1CB78D', orange: '#FBAF33' },
  },
  colorSwatchMap: {
    brandColors: {
      brand1: { foregroundKey: 'dark' },
      brand2: { foregroundKey: 'dark' },
      brand3: { foregroundKey: 'light' },
      brandCTA: { foregroundKey: 'dark' },
    },
    mutedColor: {
      brandColorKey: 'brand1',
      variations: { mute1: muteVariations.first, mute2: muteVariations.second },
    },
    actionColors: {
      brandColorKey: 'brandCTA',
      variations: { muteAction1: muteVariations.first, muteAction2: muteVariations.second },
    },
    commonColors: {
      prime: { brandColorKey: 'brand1' },
      secondary: { brandColorKey: 'brand3' },
      quickaccess: { brandColorKey: 'brandCTA' },
      dashboard: { brandColorKey: 'brand1' },
      investment: { brandColorKey: 'brand1' },
      payment: { brandColorKey: 'brand1' },
      financial: { brandColorKey: 'brand1' },
      actionCenter: { brandColorKey: 'brand1' },
      notification: { brandColorKey: 'brandCTA' },
    },
    brandVariationColors: {
      brand1: standardVariations,
      brand2: { variation1: { value: -2 }, variation2: { value: -4 }, variation3: { value: -6 } },
      brand3: standardVariations,
      brandCTA: standardVariations,
    },
  },
};

/** The bank whose app this build is. */
export const brandConfig = {
  fontConfig: { brandFont: 'Lato-Black' },
  colorConfig,
} as const;
