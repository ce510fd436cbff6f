/*
 * Holds two complete colour configs as plain data. identity has the hex values; colorSwatchMap has
 * no colours of its own, only keys into identity and numbers for the derived shades. A new brand1
 * therefore reaches the muted, common and variation colours that name it without a change to the
 * map.
 */
import type { ColorConfig } from '~/ui/components/theme/ColorConfig';

/**
 * One object shared by seven entries of the two configs, so writing into it would change them all;
 * the editing views copy instead, as replaceSwatches does. The values lie within the -50 to 49
 * that BrandVariationView offers.
 */
const variations = {
  variation1: { value: -4 },
  variation2: { value: -10 },
  variation3: { value: -16 },
};

/**
 * Followed by key: payment names brandCTA, which is #0D7A6A in identity, and brandCTA's
 * foregroundKey, light, names #FFFFFF. The muted colours start from brand1, the action colours
 * from brandCTA. A key used in the map must exist in identity, or the lookup finds no colour.
 */
export const defaultColorConfig: ColorConfig = {
  identity: {
    brandColors: { brand1: '#003946', brand2: '#156570', brand3: '#C6DFE2', brandCTA: '#0D7A6A' },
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
      secondary: { brandColorKey: 'brand3' },
      quickaccess: { brandColorKey: 'brandCTA' },
      dashboard: { brandColorKey: 'brand1' },
      payment: { brandColorKey: 'brandCTA' },
      financial: { brandColorKey: 'brand1' },
      investment: { brandColorKey: 'brand1' },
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

/** So loud that a colour which is fixed in a screen, and not the bank's, catches the eye. */
export const testThemeColorConfig: ColorConfig = {
  identity: {
    brandColors: { brand1: '#5EFFCF', brand2: '#7F00FF', brand3: '#BD0369', brandCTA: '#FFF05E' },
    foregroundColors: { light: '#DDDDDD', dark: '#5500AA' },
    spotColors: { red: '#E1007B', green: '#00835C', orange: '#F9A924' },
  },
  colorSwatchMap: {
    brandColors: {
      brand1: { foregroundKey: 'dark' },
      brand2: { foregroundKey: 'light' },
      brand3: { foregroundKey: 'light' },
      brandCTA: { foregroundKey: 'dark' },
    },
    mutedColor: {
      brandColorKey: 'brand1',
      variations: {
        mute1: { lightenValue: 30, desaturationValue: 68 },
        mute2: { lightenValue: 20, desaturationValue: 48 },
      },
    },
    actionColors: {
      brandColorKey: 'brand2',
      variations: {
        muteAction1: { lightenValue: 47, desaturationValue: 34 },
        muteAction2: { lightenValue: 42, desaturationValue: 48 },
      },
    },
    commonColors: {
      prime: { brandColorKey: 'brand1' },
      secondary: { brandColorKey: 'brand2' },
      quickaccess: { brandColorKey: 'brand2' },
      dashboard: { brandColorKey: 'brand1' },
      investment: { brandColorKey: 'brandCTA' },
      payment: { brandColorKey: 'brand3' },
      financial: { brandColorKey: 'brandCTA' },
      actionCenter: { brandColorKey: 'brand3' },
      notification: { brandColorKey: 'brandCTA' },
    },
    brandVariationColors: {
      brand1: { variation1: { value: 14 }, variation2: { value: 26 }, variation3: { value: 32 } },
      brand2: variations,
      brand3: variations,
      brandCTA: variations,
    },
  },
};
