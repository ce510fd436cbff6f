/*
 * Checks how a colour configuration turns into swatches, screen area colours, pressed backgrounds
 * and painted animations. Most tests build a `ColorConfigScheme` of their own; those for the
 * development colours update the shared `colorScheme`, because `getThemeColor` and
 * `backgroundPressedColor` read that one.
 */
import { ColorTheme } from '~/core/navigation/ColorTheme';
import type { AnimationDocument, AnimationShape } from './AnimationDocument';
import { brandConfig } from './brandConfig';
import { ColorConfigScheme } from './ColorConfigScheme';
import { backgroundPressedColor, colorScheme, getThemeColor } from './colorScheme';
import { developmentColorConfig } from './developmentColorConfig';

const { colorConfig } = brandConfig;

const collectColors = ({ layers }: AnimationDocument) => {
  // Shapes can be nested in `it`, so this calls itself for the inner ones. Colours become JSON
  // text because a Set compares arrays by reference and would never merge two equal ones.
  const read = ({ c, it = [] }: AnimationShape): string[] => [
    ...(c ? [JSON.stringify(c.k)] : []),
    ...it.flatMap(read),
  ];
  // The default covers layers without shapes, which add no colour.
  return new Set(layers.flatMap(({ shapes = [] }) => shapes.flatMap(read)));
};

test('a few brand colours give all others', () => {
  const { mutedColors, actionColors, brandVariationColors, generatedColors, foregroundColors } =
    new ColorConfigScheme(colorConfig);

  // White has no saturation to lose, so just the darkening shows: 5, 10 and 40 points off a
  // lightness of 100 % leave 95 %, 90 % and 60 %.
  const mutedWhite = { color: '#ffffff', shade1: '#f2f2f2', shade2: '#e6e6e6', shade3: '#999999' };
  expect(mutedColors.mute2.bg).toMatchObject(mutedWhite);
  expect(actionColors.muteAction1.bg).toMatchObject(mutedWhite);
  // The variations shift all channels by one amount: `variation1` is 10 lower in each.
  // `variation3` is 41 lower, which stops at 0 for red, as 28 - 41 would be negative.
  expect(brandVariationColors.brandCTA.bg).toMatchObject({
    color: '#1CB78D',
    variation1: '#12ad83',
    variation3: '#008e64',
  });
  // The faint alpha of the dark theme; a light foreground would get 0.2 here.
  expect(foregroundColors.dark.shade2).toBe('rgba(0, 0, 0, 0.14)');
  expect(generatedColors.dashboardShadowColor).toBe('#a29e98');
});

test('colours that share a brand colour share its swatches', () => {
  const { commonColors, actionColors, brandVariationColors, brandColors } = new ColorConfigScheme(
    colorConfig,
  );

  // `toBe` compares references: pairs built on one brand colour have to hold the very same swatch
  // object, not an equal one.
  expect(commonColors.prime.bg).toBe(commonColors.dashboard.bg);
  expect(actionColors.action.bg).toBe(brandVariationColors.brandCTA.bg);
  expect(brandVariationColors.brand3.fg).toBe(brandColors.brand3.fg);
});

test('a new configuration leaves the former colours as they were', () => {
  const scheme = new ColorConfigScheme(colorConfig);
  // Holds on to the pair itself, so the test fails if an update writes into existing pairs instead
  // of replacing them.
  const former = scheme.commonColors.payment;

  scheme.updateColorConfig(developmentColorConfig);

  expect(former.bg.color).toBe('#E7E2D9');
  expect(scheme.commonColors.payment.bg.color).toBe('#0D7A6A');
});

describe('in the development colours', () => {
  // The configuration that `colorScheme` starts with depends on `isDev()`, so it is set here to
  // make the expected values hold in either case.
  beforeAll(() => colorScheme.updateColorConfig(developmentColorConfig));

  test.each([
    [ColorTheme.FINANCIAL, '#C6DFE2', '#bcd5d8', '#242424', 'dark', true],
    [ColorTheme.PAYMENT, '#0D7A6A', '#037060', '#FFFFFF', 'light', false],
    [ColorTheme.WHITE, '#FFFFFF', '#FFFFFF', '#242424', 'dark', true],
    [ColorTheme.DARK, '#242424', '#242424', '#FFFFFF', 'light', false],
  ])('a %s area has its colours', (theme, bg, bg2, fg, fgTheme, showShadow) => {
    expect(getThemeColor(theme)).toEqual({ bg, bg2, fg, fgTheme, showShadow });
  });

  test('a name that is no theme has no colours', () => {
    // `secondary` is one of the common colours, but the switch has no case for it and falls
    // through to undefined.
    expect(getThemeColor('Secondary')).toBeUndefined();
  });

  test('a pressed background gets darker under dark text and lighter under light text', () => {
    const { brand3, brandCTA } = colorScheme.brandVariationColors;

    // #C6DFE2 has an HSL lightness of about 83 %; 8 points less is about 75 %, which gives this
    // colour.
    expect(backgroundPressedColor(brand3)).toBe('rgb(171, 208, 212)');
    expect(backgroundPressedColor(brandCTA)).toBe('rgb(17, 159, 138)');
    // Naming a member has to change the starting colour, not just be accepted.
    expect(backgroundPressedColor(brandCTA, 'variation2')).not.toBe(
      backgroundPressedColor(brandCTA),
    );
  });
});

test('every shape of an animation takes the colour of its copy, also while it is in use', () => {
  const scheme = new ColorConfigScheme(colorConfig);
  const { tabBarIcons, spinners, paymentButton, paymentButtonGreen } = scheme.animations;
  const families = [...Object.values(tabBarIcons), ...Object.values(spinners)];
  const documents = [...families, paymentButton, paymentButtonGreen].flatMap((copies) =>
    Object.values<AnimationDocument>(copies),
  );
  // White as the animation files write it: red, green, blue and alpha from 0 to 1.
  const white = JSON.stringify([1, 1, 1, 1]);

  expect(collectColors(spinners.secondarySpinner.light)).toEqual(new Set([white]));
  // Proves that not everything is white beforehand; otherwise the check after the update could
  // pass without any repainting.
  expect(collectColors(paymentButton.transferSwipeDark)).not.toEqual(new Set([white]));

  scheme.updateColorConfig({
    ...colorConfig,
    identity: {
      brandColors: { brand1: '#FFFFFF', brand2: '#FFFFFF', brand3: '#FFFFFF', brandCTA: '#FFFFFF' },
      foregroundColors: { light: '#FFFFFF', dark: '#FFFFFF' },
      spotColors: { red: '#FFFFFF', green: '#FFFFFF', orange: '#FFFFFF' },
    },
  });

  // Six icons with three copies, two spinners with two, then five and four payment button
  // animations. The list was gathered before the update, so the loop below sees whether these same
  // objects were repainted.
  expect(documents).toHaveLength(18 + 4 + 5 + 4);
  for (const document of documents) {
    // A coloured shape that no edit reaches would add a second colour to the set and fail here.
    expect(collectColors(document)).toEqual(new Set([white]));
  }
});
