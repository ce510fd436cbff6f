/*
 * Derives named swatches from a few base colours. Muted and action swatches desaturate and lighten
 * a brand colour and then darken the result for their shades, brand variations shift the brand
 * colour's brightness, and static and foreground swatches vary the alpha alone. All values are
 * computed in the constructor and are readonly, so a changed configuration needs new swatches.
 */
import type {
  BrandColorKey,
  BrandVariation,
  ColorConfig,
  ForegroundColorKey,
  MuteActionColorKey,
  MutedColorKey,
  MuteVariation,
} from './ColorConfig';
import { brighten, darken, desaturate, lighten, parseHex, rgba, toHex } from './colorMath';

/**
 * Desaturates before it lightens, by the amounts that the configuration gives for the variant.
 */
export const muteColor = (color: string, variation: MuteVariation) =>
  toHex(lighten(desaturate(parseHex(color), variation.desaturationValue), variation.lightenValue));

/**
 * A negative value darkens: -4 takes about 10 off each channel, which turns #C6DFE2 into #bcd5d8.
 */
export const primeVariationColor = (color: string, variation: BrandVariation) =>
  toHex(brighten(parseHex(color), variation.value));

/** Dark colours look stronger at the same alpha, so their faint shades are fainter. */
export const faintAlphas = {
  light: { shade1: 0.1, shade2: 0.2 },
  dark: { shade1: 0.07, shade2: 0.14 },
} as const;

/**
 * Works on a colour that is already muted, so its amounts come on top of those of `muteColor`.
 */
const muteShade = (color: string, desaturation: number, darkening: number) =>
  toHex(darken(desaturate(parseHex(color), desaturation), darkening));

export class ColorBase {
  constructor(readonly name: string) {}
}

/**
 * Adds no member; it sets swatches apart from colour pairs, which extend `ColorBase` directly.
 */
class ColorSwatchBase extends ColorBase {}

/**
 * TypeScript compares classes by their fields, and the other swatches also have `name` and
 * `color`, so they are accepted wherever this type is asked for.
 */
export class ColorSwatchNormal extends ColorSwatchBase {
  constructor(
    name: string,
    readonly color: string,
  ) {
    super(name);
  }
}

/**
 * Takes its colour directly instead of looking it up in a configuration. `theme` doesn't affect
 * `color`; it selects the alphas of the two faint shades.
 */
export class ColorSwatchStatic extends ColorSwatchBase {
  readonly shade1: string;
  readonly shade2: string;
  readonly shade5: string;
  readonly shade8: string;

  constructor(
    name: string,
    readonly color: string,
    readonly theme: ForegroundColorKey,
  ) {
    super(name);
    // The shades are `rgba(...)` texts, unlike the hex text in `color`. What lies behind them
    // shows through.
    this.shade1 = rgba(color, faintAlphas[theme].shade1);
    this.shade2 = rgba(color, faintAlphas[theme].shade2);
    this.shade5 = rgba(color, 0.5);
    this.shade8 = rgba(color, 0.8);
  }
}

/**
 * Here `theme` has two uses: it is the key of the colour in the configuration, and it selects the
 * faint alphas.
 */
export class ColorSwatchForeground extends ColorSwatchBase {
  readonly color: string;
  readonly shade1: string;
  readonly shade2: string;
  readonly shade3: string;
  readonly shade5: string;
  readonly shade8: string;

  constructor(
    name: string,
    colorConfig: ColorConfig,
    readonly theme: ForegroundColorKey,
  ) {
    super(name);
    // Has to be set before the shades, which read it.
    this.color = colorConfig.identity.foregroundColors[theme];
    this.shade1 = rgba(this.color, faintAlphas[theme].shade1);
    this.shade2 = rgba(this.color, faintAlphas[theme].shade2);
    this.shade3 = rgba(this.color, 0.3);
    this.shade5 = rgba(this.color, 0.5);
    this.shade8 = rgba(this.color, 0.8);
  }
}

/**
 * Its variants start from one and the same brand colour and differ by their desaturation and
 * lightening.
 */
export class ColorSwatchMuted extends ColorSwatchBase {
  readonly color: string;
  readonly shade1: string;
  readonly shade2: string;
  readonly shade3: string;

  constructor(name: string, { identity, colorSwatchMap }: ColorConfig, variant: MutedColorKey) {
    super(name);
    const { brandColorKey, variations } = colorSwatchMap.mutedColor;
    this.color = muteColor(identity.brandColors[brandColorKey], variations[variant]);
    // Each shade starts from the muted `color`, not from the shade before it, so changing one
    // amount leaves the others alone.
    this.shade1 = muteShade(this.color, 50, 5);
    this.shade2 = muteShade(this.color, 60, 10);
    this.shade3 = muteShade(this.color, 80, 40);
  }
}

/**
 * Computed like `ColorSwatchMuted`, but with the brand colour and the variations from
 * `actionColors`. The amounts for the shades are the same in both classes, so a change to one
 * makes them differ.
 */
export class ColorSwatchMuteAction extends ColorSwatchBase {
  readonly color: string;
  readonly shade1: string;
  readonly shade2: string;
  readonly shade3: string;

  constructor(
    name: string,
    { identity, colorSwatchMap }: ColorConfig,
    variant: MuteActionColorKey,
  ) {
    super(name);
    const { brandColorKey, variations } = colorSwatchMap.actionColors;
    this.color = muteColor(identity.brandColors[brandColorKey], variations[variant]);
    this.shade1 = muteShade(this.color, 50, 5);
    this.shade2 = muteShade(this.color, 60, 10);
    this.shade3 = muteShade(this.color, 80, 40);
  }
}

/**
 * `color` keeps the spelling of the configuration, while the variations are written anew by
 * `toHex`, in lower case. Comparing them as text therefore needs care.
 */
export class ColorSwatchBrandVariation extends ColorSwatchBase {
  readonly color: string;
  readonly variation1: string;
  readonly variation2: string;
  readonly variation3: string;

  constructor(name: string, { identity, colorSwatchMap }: ColorConfig, brandKey: BrandColorKey) {
    super(name);
    const variations = colorSwatchMap.brandVariationColors[brandKey];
    this.color = identity.brandColors[brandKey];
    // The three variations are each taken from `color`, so their values don't add up.
    this.variation1 = primeVariationColor(this.color, variations.variation1);
    this.variation2 = primeVariationColor(this.color, variations.variation2);
    this.variation3 = primeVariationColor(this.color, variations.variation3);
  }
}
