/*
 * Derives the colours of the app from one ColorConfig and keeps them in groups on one object.
 * Foregrounds are paired with brand colours, these foregrounds pass on to the brand variations,
 * and the action and common colours borrow from the variations. The shadow colour and the
 * recoloured animations come at the end, since they read finished colours. A new configuration
 * runs the whole chain again.
 */
import type { BrandColorKey, ColorConfig, CommonColorKey } from './ColorConfig';
import { mixWithBlack, parseHex, toHex } from './colorMath';
import {
  actionColorNames,
  brandColorNames,
  commonColorNames,
  foregroundColorNames,
  mutedColorNames,
  spotColorNames,
} from './colorNames';
import {
  ColorPairBrand,
  ColorPairBrandVariation,
  ColorPairMuteAction,
  ColorPairMuted,
} from './colorPairs';
import {
  ColorSwatchBrandVariation,
  ColorSwatchForeground,
  ColorSwatchMuteAction,
  ColorSwatchMuted,
  ColorSwatchNormal,
  ColorSwatchStatic,
} from './colorSwatches';
import {
  colorPaymentButtonAnimations,
  colorPaymentButtonAnimationsGreen,
} from './paymentButtonColorings';
import { colorPendulAnimations } from './spinnerColorings';
import { colorTabbarAnimations } from './tabBarColorings';

/**
 * Spelling out the four keys gives a result type with all of them, so no cast is needed as it
 * would be with a loop.
 */
const byBrandKey = <Value>(create: (key: BrandColorKey) => Value) => ({
  brand1: create('brand1'),
  brand2: create('brand2'),
  brand3: create('brand3'),
  brandCTA: create('brandCTA'),
});

/** All colours of the app, computed once from a bank's colour configuration. */
export class ColorConfigScheme {
  selectedColorTheme = 'default';
  /**
   * The setters below read the configuration from here, so it has to be assigned before
   * createColorScheme runs.
   */
  colorConfig: ColorConfig;

  /**
   * The "!" on the groups is needed because createColorScheme fills them, and the compiler does
   * not follow the constructor into that method.
   */
  staticColors!: Record<'white' | 'black' | 'lightgrey', ColorSwatchStatic>;
  foregroundColors!: Record<'light' | 'dark', ColorSwatchForeground>;
  brandColors!: Record<BrandColorKey, ColorPairBrand>;
  mutedColors!: Record<'mute1' | 'mute2', ColorPairMuted>;
  spotColors!: Record<'red' | 'green' | 'orange', ColorSwatchNormal>;
  brandVariationColors!: Record<BrandColorKey, ColorPairBrandVariation>;
  actionColors!: {
    muteAction1: ColorPairMuteAction;
    muteAction2: ColorPairMuteAction;
    action: ColorPairBrandVariation;
  };
  commonColors!: Record<CommonColorKey, ColorPairBrandVariation>;
  generatedColors!: { dashboardShadowColor: string };
  animations!: {
    tabBarIcons: ReturnType<typeof colorTabbarAnimations>;
    spinners: ReturnType<typeof colorPendulAnimations>;
    paymentButton: ReturnType<typeof colorPaymentButtonAnimations>;
    paymentButtonGreen: ReturnType<typeof colorPaymentButtonAnimationsGreen>;
  };

  constructor(colorConfig: ColorConfig) {
    this.colorConfig = colorConfig;
    this.createColorScheme();
  }

  /** Nobody is told: the caller has to make the screens draw again. */
  updateColorConfig(colorConfig: ColorConfig) {
    // All groups are replaced by new objects. A pair or swatch that a caller kept from before is
    // no longer the one held here, so it has to be read again.
    this.colorConfig = colorConfig;
    this.createColorScheme();
  }

  getColorConfig() {
    return this.colorConfig;
  }

  /**
   * Only the name is stored; no colour is computed again.
   */
  setSelectedTheme(name: string) {
    this.selectedColorTheme = name;
  }

  /** Each step uses only groups that the steps before it have built. */
  createColorScheme() {
    // Static and foreground colours come first because they need no other group. Moving a step
    // ahead of one it reads from would fail on an undefined group in the constructor, and silently
    // use the old colours in an update.
    this.setStaticColors();
    this.setForgroundColors();
    this.setBrandColors();
    this.setMutedColors();
    this.setSpotColors();
    this.setBrandVariationColors();
    this.setActionColors();
    this.setCommonColors();
    this.setGeneratedColors();
    this.setColoredAnimations();
  }

  /**
   * These do not depend on the configuration and come out the same for any bank.
   */
  setStaticColors() {
    this.staticColors = {
      white: new ColorSwatchStatic(foregroundColorNames.light, '#FFFFFF', 'light'),
      black: new ColorSwatchStatic(foregroundColorNames.dark, '#000000', 'dark'),
      lightgrey: new ColorSwatchStatic(foregroundColorNames.dark, '#FBFBFB', 'light'),
    };
  }

  setForgroundColors() {
    this.foregroundColors = {
      light: new ColorSwatchForeground(foregroundColorNames.light, this.colorConfig, 'light'),
      dark: new ColorSwatchForeground(foregroundColorNames.dark, this.colorConfig, 'dark'),
    };
  }

  setBrandColors() {
    const { identity, colorSwatchMap } = this.colorConfig;
    // The configuration chooses the foreground: with brand3 mapped to "light", its pair gets the
    // light foreground swatch. The pair holds the shared swatch itself, not a copy made here.
    this.brandColors = byBrandKey((key) => {
      const name = brandColorNames[key];
      return new ColorPairBrand(
        name,
        new ColorSwatchNormal(name, identity.brandColors[key]),
        this.foregroundColors[colorSwatchMap.brandColors[key].foregroundKey],
      );
    });
  }

  setMutedColors() {
    // Muted pairs take the dark foreground whatever foreground their brand colour has.
    const createPair = (key: 'mute1' | 'mute2') => {
      const name = mutedColorNames[key];
      return new ColorPairMuted(
        name,
        new ColorSwatchMuted(name, this.colorConfig, key),
        this.foregroundColors.dark,
      );
    };
    this.mutedColors = { mute1: createPair('mute1'), mute2: createPair('mute2') };
  }

  setSpotColors() {
    const { red, green, orange } = this.colorConfig.identity.spotColors;
    this.spotColors = {
      red: new ColorSwatchNormal(spotColorNames.red, red),
      green: new ColorSwatchNormal(spotColorNames.green, green),
      orange: new ColorSwatchNormal(spotColorNames.orange, orange),
    };
  }

  setBrandVariationColors() {
    // The foreground is taken from the brand pair and not looked up again, so a brand colour and
    // its variations agree on it.
    this.brandVariationColors = byBrandKey(
      (key) =>
        new ColorPairBrandVariation(
          key,
          new ColorSwatchBrandVariation(key, this.colorConfig, key),
          this.brandColors[key].fg,
        ),
    );
  }

  setActionColors() {
    // Like the muted pairs, these two use the dark foreground, while "action" below uses the
    // foreground of its brand colour.
    const createPair = (key: 'muteAction1' | 'muteAction2') => {
      const name = actionColorNames[key];
      return new ColorPairMuteAction(
        name,
        new ColorSwatchMuteAction(name, this.colorConfig, key),
        this.foregroundColors.dark,
      );
    };
    const { brandColorKey } = this.colorConfig.colorSwatchMap.actionColors;
    // Background and foreground are the same swatch objects as in the brand variation; only the
    // pair around them is new and has its own name.
    const { bg, fg } = this.brandVariationColors[brandColorKey];
    this.actionColors = {
      muteAction1: createPair('muteAction1'),
      muteAction2: createPair('muteAction2'),
      action: new ColorPairBrandVariation(actionColorNames.action, bg, fg),
    };
  }

  setCommonColors() {
    const createPair = (key: CommonColorKey) => {
      // Two lookups lead to the colours: "secondary" names brand3 in brandConfig, for example, and
      // so gets the background and foreground of the brand3 variation pair.
      const { brandColorKey } = this.colorConfig.colorSwatchMap.commonColors[key];
      const { bg, fg } = this.brandVariationColors[brandColorKey];
      return new ColorPairBrandVariation(commonColorNames[key], bg, fg);
    };
    this.commonColors = {
      prime: createPair('prime'),
      secondary: createPair('secondary'),
      quickaccess: createPair('quickaccess'),
      dashboard: createPair('dashboard'),
      investment: createPair('investment'),
      payment: createPair('payment'),
      financial: createPair('financial'),
      actionCenter: createPair('actionCenter'),
      notification: createPair('notification'),
    };
  }

  setGeneratedColors() {
    // Mixing in 30 percent black leaves 70 percent of each channel: a dashboard colour of #E7E2D9
    // would give the shadow #a29e98.
    const dashboard = parseHex(this.commonColors.dashboard.bg.color);
    this.generatedColors = { dashboardShadowColor: toHex(mixWithBlack(dashboard, 30)) };
  }

  /**
   * Reads foreground, common, action and spot colours, so those four groups must be complete by
   * now.
   */
  setColoredAnimations() {
    const { light, dark } = this.foregroundColors;
    const { dashboard, financial } = this.commonColors;
    const { action } = this.actionColors;
    // The animations get plain colour strings and not swatches, so a later change of colours
    // reaches them only when this method runs again.
    this.animations = {
      tabBarIcons: colorTabbarAnimations(dashboard.fg.color, financial.fg.color, dark.color),
      spinners: colorPendulAnimations({
        pendulColorElements: { colorLight: light.color, colorDark: action.bg.color },
        secondarySpinnerColorElements: { colorLight: light.color, colorDark: dark.color },
      }),
      paymentButton: colorPaymentButtonAnimations(action.fg.color, dark.color),
      paymentButtonGreen: colorPaymentButtonAnimationsGreen(this.spotColors.green.color),
    };
  }
}
