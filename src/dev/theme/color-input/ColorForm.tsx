/*
 * Wraps a group of colours in a form whose fields are drawn by the caller. children is a function
 * that gets the current values on each render, so samples follow a choice before it is saved. The
 * Save button submits the form, which hands the values to onSave.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props<Values> = {
  /**
   * Its shape sets the field names: ids are paths into it, such as variations.mute1.lightenValue.
   */
  initialValues: Values;
  onSave: (values: Values) => void;
  /** Draws the samples of what has been chosen so far. */
  children: (values: Values) => ReactNode;
};

/** One group of colours, to be changed and handed back. */
export const ColorForm = <Values extends object>({
  initialValues,
  onSave,
  children,
}: Props<Values>) => (
  <Form<Values>
    initialValues={initialValues}
    onSubmit={onSave}
    render={({ handleSubmit, values }) => (
      <>
        <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
          {children(values)}
        </ScrollView>
        <SceneFooterButton
          title="Save"
          type="normal"
          backgroundColor={colorScheme.staticColors.white.color}
          onPress={() => handleSubmit()}
        />
      </>
    )}
  />
);

const styles = StyleSheet.create({ list: { flex: 1 } });
