import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { TouchIcon, TouchIconContainer } from '~/ui/components/list-rows/TouchIconContainer';
import { findOption, useSelectScene } from '../select-input/useSelectScene';
import { BoxInput, type BoxInputProps } from './BoxInput';

export type BoxSelectInputProps<Value> = Omit<BoxInputProps, 'value' | 'onPress'> & {
  options: readonly SelectOption<Value>[];
  value?: Value;
  onChange?: (value: Value) => void;
  /** Of the screen on which the choice is made. */
  sceneTitle?: string;
  hideSelectIcon?: boolean;
};

/** A box with the label of the chosen option. */
export const BoxSelectInput = <Value,>({
  options,
  value,
  onChange,
  sceneTitle,
  hideSelectIcon = false,
  ...boxProps
}: BoxSelectInputProps<Value>) => {
  const openSelectScene = useSelectScene();
  const { colorPairBrandVariation } = boxProps;
  return (
    <BoxInput
      renderRightComponent={
        hideSelectIcon
          ? undefined
          : ({ color }) => (
              <TouchIconContainer insideBox>
                <TouchIcon iconName="chevronDown" color={color} />
              </TouchIconContainer>
            )
      }
      {...boxProps}
      value={findOption(options, value)?.label}
      onPress={() =>
        openSelectScene({ options, value, onChange, colorPairBrandVariation }, sceneTitle)
      }
    />
  );
};
