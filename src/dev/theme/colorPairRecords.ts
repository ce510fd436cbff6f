/*
 * Derives colour samples from a configuration, and turns its brand colours into flat form values
 * and back. Two halves of the configuration meet here: identity holds the colours themselves,
 * while colorSwatchMap refers to them by key and adds the text key and the strength of each
 * variation. Most samples therefore take a lookup in one half to find the colour in the other.
 * Nothing here changes the configuration it is given; the way back from the form builds a new one.
 */
import type {
  BrandColorKey,
  ColorConfig,
  ForegroundColorKey,
} from '~/ui/components/theme/ColorConfig';
import { muteColor, primeVariationColor } from '~/ui/components/theme/colorSwatches';

/** A sample: a background, and the text on it. Spot colours have no text. */
export type ColorPairRecord = {
  readonly name?: string;
  readonly color: string;
  readonly txtColor?: string;
};

type SwatchMap = ColorConfig['colorSwatchMap'];
type MutedColor = SwatchMap['mutedColor'];
type ActionColors = SwatchMap['actionColors'];
type BrandVariationColors = SwatchMap['brandVariationColors'];

/**
 * Object.keys is typed as string[], so the cast is right only while the record has no keys beyond
 * its type. The record's own key order becomes the order of samples and form fields.
 */
export const keysOf = <Key extends string>(record: Readonly<Record<Key, unknown>>) =>
  Object.keys(record) as Key[];

/** The text colour that belongs on a brand colour. */
export const getBrandForeground = ({ identity, colorSwatchMap }: ColorConfig, key: BrandColorKey) =>
  identity.foregroundColors[colorSwatchMap.brandColors[key].foregroundKey];

export const foregroundColorPairs = ({ identity }: ColorConfig): readonly ColorPairRecord[] => [
  { name: 'light Text', color: '#000000', txtColor: identity.foregroundColors.light },
  { name: 'dark Text', color: '#ffffff', txtColor: identity.foregroundColors.dark },
];

/**
 * The name is passed apart from the key because one brand colour can appear under several names,
 * such as 'action' or the name of a common role.
 */
const brandPair = (config: ColorConfig, key: BrandColorKey, name: string) => ({
  name,
  color: config.identity.brandColors[key],
  txtColor: getBrandForeground(config, key),
});

export const brandColorPairs = (config: ColorConfig): readonly ColorPairRecord[] =>
  keysOf(config.colorSwatchMap.brandColors).map((key) => brandPair(config, key, key));

export const spotColorPairs = ({ identity }: ColorConfig): readonly ColorPairRecord[] =>
  keysOf(identity.spotColors).map((name) => ({ name, color: identity.spotColors[name] }));

/** The settings are those being edited, the colours they start from are the configuration's. */
export const mutedColorPairs = (
  { brandColorKey, variations }: MutedColor,
  { identity }: ColorConfig,
) => {
  const base = identity.brandColors[brandColorKey];
  // Muted samples take the dark text colour, whatever foreground key the brand colour itself has.
  const txtColor = identity.foregroundColors.dark;
  // Keeping the tuple type, instead of widening to an array, lets actionColorPairs take out muted1
  // and muted2 without checking that they exist.
  return [
    { name: 'muted1', color: muteColor(base, variations.mute1), txtColor },
    { name: 'muted2', color: muteColor(base, variations.mute2), txtColor },
  ] as const satisfies readonly ColorPairRecord[];
};

export const actionColorPairs = (
  { brandColorKey, variations }: ActionColors,
  config: ColorConfig,
) => {
  const { identity, colorSwatchMap } = config;
  const base = identity.brandColors[brandColorKey];
  const txtColor = identity.foregroundColors.dark;
  // These backgrounds come from the configuration's own muted setting. Editing only the action
  // variations therefore changes mutedAction1 and mutedAction2, but neither of the two 'On mute'
  // samples.
  const [muted1, muted2] = mutedColorPairs(colorSwatchMap.mutedColor, config);
  return [
    brandPair(config, brandColorKey, 'action'),
    { name: 'mutedAction1', color: muteColor(base, variations.muteAction1), txtColor },
    { name: 'mutedAction2', color: muteColor(base, variations.muteAction2), txtColor },
    { name: 'On mute1', color: muted1.color, txtColor: base },
    { name: 'On mute2', color: muted2.color, txtColor: base },
  ] as const satisfies readonly ColorPairRecord[];
};

export const brandVariationColorPairs = (
  variationsByKey: Pick<BrandVariationColors, BrandColorKey>,
  config: ColorConfig,
  key: BrandColorKey,
) => {
  const brand = brandPair(config, key, key);
  const { variation1, variation2, variation3 } = variationsByKey[key];
  // Each variation is computed from the brand colour, not from the variation before it. Spreading
  // brand keeps its text colour, so a sample shows whether that text still suits the changed
  // background.
  return [
    brand,
    { ...brand, name: 'variation 1', color: primeVariationColor(brand.color, variation1) },
    { ...brand, name: 'variation 2', color: primeVariationColor(brand.color, variation2) },
    { ...brand, name: 'variation 3', color: primeVariationColor(brand.color, variation3) },
  ] as const satisfies readonly ColorPairRecord[];
};

/**
 * Pairs a key of commonColors with the name shown for it; the two differ only for actionCenter.
 * The order here is the order of the samples.
 */
const commonColorRoles = [
  ['prime', 'prime'],
  ['secondary', 'secondary'],
  ['quickaccess', 'quickaccess'],
  ['notification', 'notification'],
  ['dashboard', 'dashboard'],
  ['payment', 'payment'],
  ['financial', 'financial'],
  ['actionCenter', 'action center'],
  ['investment', 'investment'],
] as const;

/**
 * A role has no colour of its own, only a brandColorKey, so changing one brand colour changes the
 * sample of every role that points to it.
 */
export const commonColorPairs = (config: ColorConfig): readonly ColorPairRecord[] =>
  commonColorRoles.map(([role, name]) =>
    brandPair(config, config.colorSwatchMap.commonColors[role].brandColorKey, name),
  );

/**
 * Lets a colour and its text key sit side by side in one flat record: brand2 has the fields brand2
 * and brand2_foreground_key.
 */
const FOREGROUND_SUFFIX = '_foreground_key';
type ForegroundId = `${BrandColorKey}${typeof FOREGROUND_SUFFIX}`;

/** The form's field for the text colour on a brand colour. */
export const getForegroundId = (key: BrandColorKey): ForegroundId => `${key}${FOREGROUND_SUFFIX}`;

/**
 * A colour may be missing, since a text field can be emptied, but a text key is expected for every
 * brand colour.
 */
export type BrandFormValues = Partial<Record<BrandColorKey, string>> &
  Record<ForegroundId, ForegroundColorKey>;

type WithColorConfig = { readonly colorConfig: ColorConfig };

/**
 * Each brand colour yields two entries, which flatMap puts into one list. The cast restores the
 * field names that Object.fromEntries loses.
 */
export const brandColorConfigToInitialValues = ({ colorConfig }: WithColorConfig) =>
  Object.fromEntries(
    keysOf(colorConfig.identity.brandColors).flatMap((key) => [
      [key, colorConfig.identity.brandColors[key]],
      [getForegroundId(key), colorConfig.colorSwatchMap.brandColors[key].foregroundKey],
    ]),
  ) as BrandFormValues;

export const brandValuesToColorConfig = (
  values: BrandFormValues,
  { colorConfig }: WithColorConfig,
): ColorConfig => {
  // The keys are taken from the configuration, not from the values, so the foreground fields in
  // the same record aren't mistaken for brand colours.
  const keys = keysOf(colorConfig.identity.brandColors);
  // A brand colour with an empty or missing value is left out of identity, while its text key is
  // still written to colorSwatchMap.
  return {
    identity: {
      ...colorConfig.identity,
      brandColors: Object.fromEntries(
        keys.filter((key) => values[key]).map((key) => [key, values[key]]),
      ) as ColorConfig['identity']['brandColors'],
    },
    colorSwatchMap: {
      ...colorConfig.colorSwatchMap,
      brandColors: Object.fromEntries(
        keys.map((key) => [key, { foregroundKey: values[getForegroundId(key)] }]),
      ) as SwatchMap['brandColors'],
    },
  };
};
