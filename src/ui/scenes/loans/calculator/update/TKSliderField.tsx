import { StyleSheet, View } from 'react-native';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { compileCount } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { haptics } from '~/platform/haptics/haptics';
import { useRuledField } from '~/ui/components/form/adapter/useRuledField';
import { Slider } from '~/ui/components/form/slider/Slider';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  /** The name of the form's field. */
  id: string;
  title: string;
  minimumValue: number;
  maximumValue: number;
  /** The highest value that can be chosen now. */
  upperLimit?: number;
  mandatoryFieldConfig: MandatoryFieldConfig;
  /** Told the chosen value when the finger is lifted. */
  onChange?: (years: number) => void;
};

/** A number of years of the surrounding form. */
export const TKSliderField = ({
  id,
  title,
  minimumValue,
  maximumValue,
  upperLimit,
  mandatoryFieldConfig,
  onChange,
}: Props) => {
  const { labels } = useLabelProvider<'numberOfYearValue' | 'minValueLabel' | 'maxValueLabel'>(
    SceneType.TK_LOAN_CALCULATION_UPDATE,
  );
  const { value = minimumValue, change } = useRuledField<number>(
    id,
    mandatoryFieldConfig.validationRules,
  );
  const shownMaximum = Math.min(upperLimit || maximumValue, maximumValue);
  const yearText = compileCount(labels.numberOfYearValue, { count: String(value) });
  return (
    <View style={styles.field}>
      <View style={styles.row}>
        <TextPlain text={title} fontSize={18} fontWeight="black" />
        <TextPlain text={yearText} fontSize={18} fontWeight="black" />
      </View>
      <Slider
        accessibilityLabel={title}
        accessibilityValueText={yearText}
        value={value}
        minimumValue={minimumValue}
        maximumValue={maximumValue}
        upperLimit={shownMaximum}
        onValueChange={(years) => {
          change(years);
          haptics.trigger('impactLight');
        }}
        onSlidingComplete={
          onChange &&
          ((years) => {
            onChange(years);
            haptics.trigger('impactMedium');
          })
        }
      />
      <View style={styles.row}>
        <TextPlain
          text={compileCount(labels.minValueLabel, { count: String(minimumValue) })}
          fontSize={13}
        />
        <TextPlain
          text={compileCount(labels.maxValueLabel, { count: String(shownMaximum) })}
          fontSize={13}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  field: { gap: 8, paddingVertical: 20, paddingHorizontal: 26 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
