/*
 * Three forms edit the identity part of a colour configuration: text colours, brand colours and
 * spot colours. Each gives ColorForm its initial values, draws one sample per key from the form's
 * current values, and on saving hands onSave a whole configuration instead of the changed part.
 * The foreground and spot forms edit their records as they are. The brand form also edits the text
 * key of each brand colour, which lies in colorSwatchMap, so its values pass through a flat record
 * on the way in and out.
 */
import { useState } from 'react';
import type { ColorConfig } from '~/ui/components/theme/ColorConfig';
import {
  brandColorConfigToInitialValues,
  brandValuesToColorConfig,
  getForegroundId,
  keysOf,
} from '../colorPairRecords';
import { ColorForm } from './ColorForm';
import { ColorField, ColorInputContainer, KeySelect } from './colorFields';

export type ColorGroupProps = {
  colorConfig: ColorConfig;
  onSave: (colorConfig: ColorConfig) => void;
};

type Identity = ColorConfig['identity'];

/**
 * Both levels are copied, so the configuration passed in stays as it was. Identity groups that the
 * change doesn't name are carried over by reference.
 */
const replaceIdentity = (config: ColorConfig, change: Partial<Identity>): ColorConfig => ({
  ...config,
  identity: { ...config.identity, ...change },
});

export const ForegroundView = ({ colorConfig, onSave }: ColorGroupProps) => {
  const { foregroundColors } = colorConfig.identity;
  return (
    <ColorForm
      initialValues={foregroundColors}
      onSave={(values) => onSave(replaceIdentity(colorConfig, { foregroundColors: values }))}
    >
      {(values) =>
        keysOf(foregroundColors).map((key) => (
          <ColorInputContainer
            key={key}
            title={key}
            colors={[{ color: key === 'light' ? '#000000' : '#ffffff', txtColor: values[key] }]}
            renderInput={() => <ColorField id={key} />}
          />
        ))
      }
    </ColorForm>
  );
};

export const BrandView = ({ colorConfig, onSave }: ColorGroupProps) => {
  // These text colours are the configuration's, looked up by the key now selected in the form, so
  // a sample follows a newly chosen key before anything is saved.
  const { brandColors, foregroundColors } = colorConfig.identity;
  // The initializer runs on the first render alone, so the flat record stays the same object
  // afterwards. Saving, in contrast, merges the values into the colorConfig of the latest render.
  const [initialValues] = useState(() => brandColorConfigToInitialValues({ colorConfig }));
  return (
    <ColorForm
      initialValues={initialValues}
      onSave={(values) => onSave(brandValuesToColorConfig(values, { colorConfig }))}
    >
      {(values) =>
        keysOf(brandColors).map((key) => (
          <ColorInputContainer
            key={key}
            title={key}
            colors={[
              {
                color: values[key] ?? '',
                txtColor: foregroundColors[values[getForegroundId(key)]],
              },
            ]}
            renderInput={() => <ColorField id={key} />}
            renderSelect={() => (
              <KeySelect
                id={getForegroundId(key)}
                title="Foreground Key"
                keys={keysOf(foregroundColors)}
              />
            )}
          />
        ))
      }
    </ColorForm>
  );
};

export const SpotView = ({ colorConfig, onSave }: ColorGroupProps) => {
  const { spotColors } = colorConfig.identity;
  return (
    <ColorForm
      initialValues={spotColors}
      onSave={(values) => onSave(replaceIdentity(colorConfig, { spotColors: values }))}
    >
      {(values) =>
        keysOf(spotColors).map((key) => (
          <ColorInputContainer
            key={key}
            title={key}
            colors={[{ color: values[key] }]}
            renderInput={() => <ColorField id={key} />}
          />
        ))
      }
    </ColorForm>
  );
};
