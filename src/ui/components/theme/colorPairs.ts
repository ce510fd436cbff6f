/*
 * Joins a background swatch and the foreground swatch to draw on it into one named object. The
 * classes differ in the type of `bg`, which decides what further shades a caller can read from the
 * background. `ColorPair` is their union.
 */
import {
  ColorBase,
  type ColorSwatchBrandVariation,
  type ColorSwatchForeground,
  type ColorSwatchMuteAction,
  type ColorSwatchMuted,
  type ColorSwatchNormal,
} from './colorSwatches';

export class ColorPairBrand extends ColorBase {
  readonly colorPairKind = 'Brand';

  constructor(
    name: string,
    readonly bg: ColorSwatchNormal,
    readonly fg: ColorSwatchForeground,
  ) {
    super(name);
  }
}

export class ColorPairMuted extends ColorBase {
  readonly colorPairKind = 'Muted';

  constructor(
    name: string,
    readonly bg: ColorSwatchMuted,
    readonly fg: ColorSwatchForeground,
  ) {
    super(name);
  }
}

export class ColorPairMuteAction extends ColorBase {
  readonly colorPairKind = 'MutedAction';

  constructor(
    name: string,
    readonly bg: ColorSwatchMuteAction,
    readonly fg: ColorSwatchForeground,
  ) {
    super(name);
  }
}

export class ColorPairBrandVariation extends ColorBase {
  /**
   * The same value as in `ColorPairBrand`, so a check of `colorPairKind` narrows to both classes.
   * It doesn't prove that `bg` has `variation1` to `variation3`.
   */
  readonly colorPairKind = 'Brand';

  constructor(
    name: string,
    readonly bg: ColorSwatchBrandVariation,
    readonly fg: ColorSwatchForeground,
  ) {
    super(name);
  }
}

/** A background with the foreground to draw on it. */
export type ColorPair =
  ColorPairBrand | ColorPairMuted | ColorPairMuteAction | ColorPairBrandVariation;
