import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { ListRowRecord, type ListRowRecordProps } from '~/ui/components/list-rows/ListRowRecord';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { findOption, useSelectScene } from './useSelectScene';

export type ListRowSelectProps<Value> = Omit<
  ListRowRecordProps,
  'value' | 'textGroup' | 'onPress' | 'placeholder'
> & {
  options: readonly SelectOption<Value>[];
  value?: Value;
  onChange?: (value: Value) => void;
  /** Of the screen on which the choice is made. */
  sceneTitle?: string;
  sceneColorPairBrandVariation?: ColorPair;
  placeholder?: string;
};

/** A list row with the label of the chosen option. */
export const ListRowSelect = <Value,>({
  options,
  value,
  onChange,
  sceneTitle,
  sceneColorPairBrandVariation,
  placeholder,
  ...rowProps
}: ListRowSelectProps<Value>) => {
  const openSelectScene = useSelectScene();
  return (
    <ListRowRecord
      {...rowProps}
      textGroup={[findOption(options, value)?.label || placeholder]}
      onPress={() =>
        openSelectScene(
          { options, value, onChange, colorPairBrandVariation: sceneColorPairBrandVariation },
          sceneTitle,
        )
      }
    />
  );
};
