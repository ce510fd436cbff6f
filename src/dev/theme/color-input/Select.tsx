/*
 * Shows the chosen option on a button that opens a screen to choose another. It keeps no choice
 * itself: the new value goes to onChange, and the button follows when the caller passes it back as
 * value.
 */
import type { ComponentProps, ReactNode } from 'react';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { findOption, useSelectScene } from '~/ui/components/form/select-input/useSelectScene';

export type SelectProps<Value> = Pick<
  ComponentProps<typeof ButtonShy>,
  'style' | 'textStyle' | 'color' | 'disabled' | 'testID'
> & {
  options: readonly SelectOption<Value>[];
  value?: Value;
  onChange?: (value: Value) => void;
  /** Of the screen on which the choice is made. */
  sceneTitle?: string;
  /** Instead of the button. */
  children?: (
    selected: SelectOption<Value> | undefined,
    options: readonly SelectOption<Value>[],
  ) => ReactNode;
};

/** A button with the label of the chosen option. */
export const Select = <Value,>({
  options,
  value,
  onChange,
  sceneTitle,
  children,
  ...buttonProps
}: SelectProps<Value>) => {
  const selectScene = useSelectScene();
  const selected = findOption(options, value);
  // children take the place of the button and its press, so the button's props have no effect
  // then. If no option is found, the button has no title.
  return children ? (
    children(selected, options)
  ) : (
    <ButtonShy
      {...buttonProps}
      type="action"
      title={selected?.label}
      onPress={() => selectScene({ options, value, onChange }, sceneTitle)}
    />
  );
};
