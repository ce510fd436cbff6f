/*
 * Shows form-bound box inputs inside one Form and prints the form's current values as JSON at the
 * bottom. Field settings are module constants, except the first name entry, which is built on each
 * render because it reports its edits to page state. That state feeds the last sample, a plain
 * BoxInput that opens the text input scene through a hook. Submitting the form does nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Locale } from '~/api/types/Locale';
import type { ValidationRule } from '~/content/dataContext/MandatoryFieldConfig';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { BoxInputDatePickerField } from '~/ui/components/form/box-inputs/BoxInputDatePickerField';
import { BoxInputSwitchField } from '~/ui/components/form/box-inputs/BoxInputSwitchField';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import {
  type BoxTextFieldEntry,
  BoxTextInputFields,
} from '~/ui/components/form/fields/BoxTextInputFields';
import { useOnBoxInputPressHandler } from '~/ui/components/form/fields/useTextInputScene';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextComp } from '~/ui/components/text/TextComp';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { languageOptions } from '~/ui-catalog/kit/languageOptions';
import {
  acceptFirstName,
  daysAfter,
  firstNameConfig,
  lastNameConfig,
} from '~/ui-catalog/kit/namesForm';
import { requiredRule } from '~/ui-catalog/kit/requiredRule';

/**
 * Used both as the switch's title and as the label in its validation config, so the two texts stay
 * the same.
 */
const termsText = 'Terms and conditions';

/**
 * Rest parameters turn the rules into an array: configure('Message') yields an empty
 * validationRules, which is how the message field goes without rules, while passing requiredRule
 * yields an array of one.
 */
const configure = (label: string, ...validationRules: ValidationRule[]) => ({
  label,
  validationRules,
});

/**
 * Spread into three select samples, which therefore carry the same field id and differ only in
 * error and colours.
 */
const select = {
  id: 'fieldSelect',
  title: 'FieldSelectListRow',
  titleIcon: 'message',
  sceneTitle: 'Select Country',
  options: languageOptions,
  mandatoryFieldConfig: configure('FieldSelectListRow', requiredRule),
} as const;

/**
 * Both date samples use this and differ only in boxDetached.
 */
const date = {
  id: 'fieldDate',
  titleIcon: 'message',
  mandatoryFieldConfig: configure('BoxInputDatePickerField', requiredRule),
} as const;

const lastName: BoxTextFieldEntry = {
  id: 'lastName',
  mandatoryFieldConfig: lastNameConfig,
  fieldIcon: 'bankBuilding',
};
/**
 * The only text entry here whose config has an empty rule list.
 */
const message: BoxTextFieldEntry = {
  id: 'message',
  mandatoryFieldConfig: configure('Message'),
  fieldIcon: 'message',
};

/**
 * acceptFirstName runs once, when the module loads, and the handler it returns is shared by each
 * text sample that spreads these props.
 */
const texts = {
  title: 'FieldFormInput',
  titleIcon: 'document',
  sceneTitle: 'Enter Address',
  handleSubmitValidation: acceptFirstName('Karen'),
} as const;

/**
 * The value and its setter come from the page, so the demo box holds no state of its own.
 */
type DemoProps = {
  firstNameValue: string;
  setFirstNameValue: (value: string) => void;
};

/**
 * Called by the page and by the demo box with the same setter, so an edit reported through either
 * entry ends up in the same state.
 */
const getFirstName = (setFirstNameValue: DemoProps['setFirstNameValue']): BoxTextFieldEntry => ({
  id: 'firstName',
  mandatoryFieldConfig: firstNameConfig,
  fieldIcon: 'bankBuilding',
  // The default turns an undefined value into '', which keeps the state a string as the setter
  // requires.
  onChangeValue: (value = '') => setFirstNameValue(value),
});

/** A box of its own design that opens the screen of the text fields. */
const DemoBoxInputHook = ({ firstNameValue, setFirstNameValue }: DemoProps) => {
  // The same object goes into the hook's field list and into the press call, so the pressed field
  // is one of the listed fields.
  const firstName = getFirstName(setFirstNameValue);
  const onPressHandler = useOnBoxInputPressHandler({
    fields: [firstName],
    autoFocus: true,
    bgVariation: 'variation2',
    sceneTitle: 'Write input',
  });
  return (
    <BoxInput title="First name" value={firstNameValue} onPress={() => onPressHandler(firstName)} />
  );
};

export const UICatalogBoxInputFields = () => {
  // Starts the form's firstName as well as the demo box, so both show 'Anna' at first.
  const [firstNameValue, setFirstNameValue] = useState('Anna');
  // The initialiser function runs on the first render only. The form thus keeps one initialValues
  // object, and later changes to firstNameValue neither replace it nor compute the date again.
  const [initialValues] = useState(() => ({
    firstName: firstNameValue,
    lastName: 'Lund',
    fieldDatePicker: daysAfter(4),
    fieldSelect: Locale.DA_DK,
    fieldSwitch: false,
  }));
  const firstName = getFirstName(setFirstNameValue);
  const { payment } = colorScheme.commonColors;
  // Form is typed with object, so no field is known by name to the type checker; values is only
  // serialised here. Error samples copy an entry and add error to the copy, which leaves the
  // shared constants unchanged.
  return (
    <SceneBackground navHeaderTop>
      <ScrollView>
        <Form<object> initialValues={initialValues} onSubmit={() => undefined}>
          {({ values }) => (
            <>
              <View style={styles.block}>
                <BoxSelectInputField {...select} />
                <BoxInputDatePickerField {...date} boxDetached={false} />
                <BoxInputDatePickerField {...date} boxDetached />
                <BoxSelectInputField {...select} error="Some error" />
                <BoxTextInputFields {...texts} fields={[firstName, lastName, message]} />
                <BoxTextInputFields
                  {...texts}
                  title="FieldFormInput (MERGE FIELDS)"
                  fields={[firstName, lastName, message]}
                  mergeFields
                />
                <BoxTextInputFields
                  {...texts}
                  fields={[{ ...firstName, error: 'Some error' }, lastName]}
                />
                <BoxInputSwitchField
                  id="termsAccepted"
                  mandatoryFieldConfig={configure(termsText, requiredRule)}
                  title={termsText}
                  subtitle="Please accept the terms and conditions"
                />
              </View>
              <View style={[styles.block, { backgroundColor: payment.bg.color }]}>
                <BoxTextInputFields
                  {...texts}
                  fields={[firstName, { ...lastName, error: 'Some error' }, message]}
                  colorPairBrandVariation={payment}
                  backgroundVariation="variation2"
                  autoFocus
                />
                <BoxSelectInputField
                  {...select}
                  colorPairBrandVariation={payment}
                  backgroundColorVariation="variation2"
                />
              </View>
              <View style={styles.block}>
                <DemoBoxInputHook
                  firstNameValue={firstNameValue}
                  setFirstNameValue={setFirstNameValue}
                />
              </View>
              <TextComp fontSize={11} text={JSON.stringify(values)} />
            </>
          )}
        </Form>
      </ScrollView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({ block: { paddingVertical: 10 } });
