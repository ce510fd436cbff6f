/*
 * Edits what is computed from the brand colours: muted, action, variation and common colours. Each
 * view puts its part of colorSwatchMap into a ColorForm, computes the samples from the form's
 * values, and on save returns a copy of the config with that part replaced. identity is only read
 * here, so the brand colours themselves don't change.
 */
import { StyleSheet, View } from 'react-native';
import type { BrandColorKey, ColorConfig, CommonColorKey } from '~/ui/components/theme/ColorConfig';
import {
  actionColorPairs,
  brandVariationColorPairs,
  type ColorPairRecord,
  getBrandForeground,
  keysOf,
  mutedColorPairs,
} from '../colorPairRecords';
import { ColorForm } from './ColorForm';
import { ColorInputContainer, ColorSlider, KeySelect } from './colorFields';
import type { ColorGroupProps } from './identityViews';

type SwatchMap = ColorConfig['colorSwatchMap'];

/**
 * Copies two levels and leaves the given config as it was, since the explorer still holds it.
 * Parts are replaced whole, not merged, so change must hold a complete mutedColor or commonColors.
 */
const replaceSwatches = (config: ColorConfig, change: Partial<SwatchMap>): ColorConfig => ({
  ...config,
  colorSwatchMap: { ...config.colorSwatchMap, ...change },
});

/**
 * Both ends count: range(-50, 49) has 49 + 50 + 1 = 100 numbers, from -50 + 0 to -50 + 99.
 */
const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);
const percentages = range(1, 99);
const brightnesses = range(-50, 49);

type BrandKeySelectProps = { id: string; colorConfig: ColorConfig };

const BrandKeySelect = ({ id, colorConfig }: BrandKeySelectProps) => (
  <KeySelect id={id} title="Brand Key" keys={keysOf(colorConfig.identity.brandColors)} />
);

/**
 * variation is the key under variations in the form's values. It must be the one that color was
 * computed from, or the selects would change another sample.
 */
type MuteSectionProps = { title: string; color: ColorPairRecord; variation: string };

const MuteSection = ({ title, color, variation }: MuteSectionProps) => (
  <ColorInputContainer
    title={title}
    colors={[color]}
    renderSelect={() => (
      <View style={styles.sliders}>
        <ColorSlider
          id={`variations.${variation}.lightenValue`}
          title="Lighten"
          options={percentages}
          width={140}
        />
        <ColorSlider
          id={`variations.${variation}.desaturationValue`}
          title="Desaturation"
          options={percentages}
          width={140}
        />
      </View>
    )}
  />
);

type BrandSectionProps = { colorConfig: ColorConfig; brandColorKey: BrandColorKey };

/**
 * Passes no txtColor, so the sample is a surface without FG. brandColorKey comes from the form's
 * values, so choosing brand3 shows its colour before saving.
 */
const BrandSection = ({ colorConfig, brandColorKey }: BrandSectionProps) => (
  <ColorInputContainer
    colors={[{ color: colorConfig.identity.brandColors[brandColorKey] }]}
    renderSelect={() => <BrandKeySelect id="brandColorKey" colorConfig={colorConfig} />}
  />
);

export const MutedView = ({ colorConfig, onSave }: ColorGroupProps) => (
  <ColorForm
    initialValues={colorConfig.colorSwatchMap.mutedColor}
    onSave={(mutedColor) => onSave(replaceSwatches(colorConfig, { mutedColor }))}
  >
    {(values) => {
      // Computed from values, not from the saved mutedColor, so the samples move with the selects.
      // They are taken by position: the first goes with mute1, the second with mute2.
      const [muted1, muted2] = mutedColorPairs(values, colorConfig);
      return (
        <>
          <BrandSection colorConfig={colorConfig} brandColorKey={values.brandColorKey} />
          <MuteSection title="Muted 1" color={muted1} variation="mute1" />
          <MuteSection title="Muted 2" color={muted2} variation="mute2" />
        </>
      );
    }}
  </ColorForm>
);

export const ActionView = ({ colorConfig, onSave }: ColorGroupProps) => (
  <ColorForm
    initialValues={colorConfig.colorSwatchMap.actionColors}
    onSave={(actionColors) => onSave(replaceSwatches(colorConfig, { actionColors }))}
  >
    {(values) => {
      // The first pair is skipped; BrandSection shows the brand colour that the muted ones start
      // from.
      const [, mutedAction1, mutedAction2] = actionColorPairs(values, colorConfig);
      return (
        <>
          <BrandSection colorConfig={colorConfig} brandColorKey={values.brandColorKey} />
          <MuteSection title="Muted Action 1" color={mutedAction1} variation="muteAction1" />
          <MuteSection title="Muted Action 2" color={mutedAction2} variation="muteAction2" />
        </>
      );
    }}
  </ColorForm>
);

type BrandVariationViewProps = ColorGroupProps & { brandColorKey: BrandColorKey };

export const BrandVariationView = ({
  colorConfig,
  brandColorKey,
  onSave,
}: BrandVariationViewProps) => {
  // Holds all brands, so that saving one doesn't lose the others: for brand2, the copy has new
  // values under brand2 and the old ones under brand1, brand3 and brandCTA.
  const { brandVariationColors } = colorConfig.colorSwatchMap;
  return (
    <ColorForm
      initialValues={brandVariationColors[brandColorKey]}
      onSave={(values) =>
        onSave(
          replaceSwatches(colorConfig, {
            brandVariationColors: { ...brandVariationColors, [brandColorKey]: values },
          }),
        )
      }
    >
      {(values) => {
        // The form's values take the place of this brand's saved ones. The first pair is drawn as
        // the brand itself; the rest are matched with the keys of values by index, so both must
        // have the same order.
        const [brand, ...samples] = brandVariationColorPairs(
          { ...brandVariationColors, [brandColorKey]: values },
          colorConfig,
          brandColorKey,
        );
        // slice(index, index + 1) gives a list of one, or an empty one if there is no sample,
        // where [samples[index]] would hand undefined to ColorBlockLarge.
        return (
          <>
            <ColorInputContainer title={brandColorKey} colors={[brand]} />
            {keysOf(values).map((key, index) => (
              <ColorInputContainer
                key={key}
                title={key}
                colors={samples.slice(index, index + 1)}
                renderSelect={() => (
                  <ColorSlider id={`${key}.value`} title="Brighten" options={brightnesses} />
                )}
              />
            ))}
          </>
        );
      }}
    </ColorForm>
  );
};

/**
 * Sets the order on the screen. The type checks that a role exists, not that all are listed: a new
 * CommonColorKey needs a line here to be editable.
 */
const commonSections: readonly [title: string, role: CommonColorKey][] = [
  ['Prime', 'prime'],
  ['Secondary', 'secondary'],
  ['Quickaccess', 'quickaccess'],
  ['Notification', 'notification'],
  ['Dashboard', 'dashboard'],
  ['Payment', 'payment'],
  ['Financial', 'financial'],
  ['Action Center', 'actionCenter'],
  ['Investment', 'investment'],
];

export const CommonView = ({ colorConfig, onSave }: ColorGroupProps) => (
  <ColorForm
    initialValues={colorConfig.colorSwatchMap.commonColors}
    onSave={(commonColors) => onSave(replaceSwatches(colorConfig, { commonColors }))}
  >
    {(values) =>
      commonSections.map(([title, role]) => {
        // With the default config, prime holds brand1 and shows #003946; choosing brand3 shows
        // #C6DFE2 and looks up the text colour for brand3.
        const { brandColorKey } = values[role];
        return (
          <ColorInputContainer
            key={role}
            title={title}
            colors={[
              {
                color: colorConfig.identity.brandColors[brandColorKey],
                txtColor: getBrandForeground(colorConfig, brandColorKey),
              },
            ]}
            renderSelect={() => (
              <BrandKeySelect id={`${role}.brandColorKey`} colorConfig={colorConfig} />
            )}
          />
        );
      })
    }
  </ColorForm>
);

const styles = StyleSheet.create({ sliders: { flexDirection: 'row', gap: 20 } });
