/*
 * Supplies a complete colour configuration as plain data. Colours stand in `identity` alone;
 * `colorSwatchMap` refers to them by key and adds the amounts for derived shades, so changing one
 * brand colour also moves what is built on it. The amounts depend on the colour they are applied
 * to: `brand1` has a lightness of about 14 %, which `mute1` raises by 83 to about 97 % and `mute2`
 * by 79 to about 93 %. A lighter `brand1` would need smaller ones to stay short of white.
 */
import type { ColorConfig } from './ColorConfig';

/**
 * Negative values darken. All four brand colours share this one object.
 */
const variations = {
  variation1: { value: -4 },
  variation2: { value: -10 },
  variation3: { value: -16 },
};

/** Shows a development build at a glance, whichever bank it is branded for. */
export const developmentColorConfig: ColorConfig = {
  identity: {
    brandColors: {
      brand1: '#003946',
      brand2: '#386970',
      brand3: '#C6DFE2',
      brandCTA: '#0D7A6A',
    },
    foregroundColors: { light: '#FFFFFF', dark: '#242424' },
    spotColors: { red: '#DB0506', green: '#007F4F', orange: '#F9A924' },
  },
  colorSwatchMap: {
    brandColors: {
      brand1: { foregroundKey: 'light' },
      brand2: { foregroundKey: 'light' },
      brand3: { foregroundKey: 'dark' },
      brandCTA: { foregroundKey: 'light' },
    },
    mutedColor: {
      brandColorKey: 'brand1',
      variations: {
        mute1: { lightenValue: 83, desaturationValue: 68 },
        mute2: { lightenValue: 79, desaturationValue: 68 },
      },
    },
    actionColors: {
      brandColorKey: 'brandCTA',
      variations: {
        muteAction1: { lightenValue: 72, desaturationValue: 25 },
        muteAction2: { lightenValue: 69, desaturationValue: 8 },
      },
    },
    commonColors: {
      prime: { brandColorKey: 'brand1' },
      secondary: { brandColorKey: 'brand2' },
      quickaccess: { brandColorKey: 'brandCTA' },
      dashboard: { brandColorKey: 'brand1' },
      investment: { brandColorKey: 'brand2' },
      payment: { brandColorKey: 'brandCTA' },
      financial: { brandColorKey: 'brand3' },
      actionCenter: { brandColorKey: 'brand1' },
      notification: { brandColorKey: 'brandCTA' },
    },
    brandVariationColors: {
      brand1: variations,
      brand2: variations,
      brand3: variations,
      brandCTA: variations,
    },
  },
};
