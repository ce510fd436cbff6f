import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BoldInputNumeric } from '~/ui/components/form/bold-inputs/BoldInputNumeric';
import { BoldSelect } from '~/ui/components/form/bold-inputs/BoldSelect';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';

const cars = [
  { label: 'Volvo', value: 'VO' },
  { label: 'Toyota', value: 'TO' },
  { label: 'Skoda', value: 'SK' },
  { label: 'Citroën', value: 'CI' },
];

const numericSamples = [
  { note: 'Note' },
  { label: 'Some label' },
  { label: 'Some label', note: 'Some note' },
  {},
];

const getTextColors = ({ fg }: ColorPairBrandVariation) => ({
  labelColor: fg.shade5,
  color: fg.color,
});
const getShades = ({ bg }: ColorPairBrandVariation) => ({
  backgroundColor: bg.variation1,
  leftButtonBackgroundColor: bg.variation2,
  rightButtonBackgroundColor: bg.color,
});

export const UICatalogBoldFormElements = () => {
  const [car, setCar] = useState('VO');
  const [number, setNumber] = useState(123);
  const { investment, financial } = colorScheme.commonColors;
  const white = colorScheme.staticColors.white.color;
  const carProps = { options: cars, value: car, onChange: setCar, label: 'Brand' };
  return (
    <CatalogPage headerBorder={false}>
      <View style={[styles.block, { backgroundColor: investment.bg.variation3 }]}>
        <BoldSelect
          {...carProps}
          {...getTextColors(investment)}
          {...getShades(investment)}
          note="Note"
        />
        {numericSamples.map((texts) => (
          <BoldInputNumeric
            key={JSON.stringify(texts)}
            {...texts}
            value={number}
            onChange={setNumber}
            step={12}
            min={100}
            max={200}
            maximumFractionDigits={0}
            color={white}
            labelColor={white}
            colorPair={investment}
            {...getShades(investment)}
            backgroundColor={investment.bg.color}
          />
        ))}
      </View>
      <View style={styles.block}>
        <BoldSelect {...carProps} {...getTextColors(financial)} {...getShades(financial)} />
        {['first', 'second'].map((sample) => (
          <BoldSelect
            key={sample}
            {...carProps}
            {...getTextColors(financial)}
            backgroundColor={financial.bg.color}
          />
        ))}
      </View>
    </CatalogPage>
  );
};

const styles = StyleSheet.create({ block: { padding: 20, rowGap: 20 } });
