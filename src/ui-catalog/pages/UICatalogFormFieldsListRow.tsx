import { useState } from 'react';
import { Locale } from '~/api/types/Locale';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldDatePickerListRowDeprecated } from '~/ui/components/form/box-inputs/FieldDatePickerListRowDeprecated';
import { FieldTextInputListRow } from '~/ui/components/form/fields/FieldTextInputListRow';
import { FieldSelectListRow } from '~/ui/components/form/select-input/FieldSelectListRow';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextComp } from '~/ui/components/text/TextComp';
import { languageOptions } from '~/ui-catalog/kit/languageOptions';
import {
  acceptFirstName,
  daysAfter,
  firstNameConfig,
  lastNameConfig,
} from '~/ui-catalog/kit/namesForm';
import { requiredRule } from '~/ui-catalog/kit/requiredRule';

const firstName = 'Karen';

const dateConfig = { label: 'FieldDatePickerListRow', validationRules: [requiredRule] };
const selectConfig = { label: 'FieldSelectListRow', validationRules: [requiredRule] };

export const UICatalogFormFieldsListRow = () => {
  const [initialValues] = useState(() => ({
    firstName,
    lastName: 'Lund',
    fieldDatePicker: daysAfter(4),
    fieldSelect: Locale.DA_DK,
  }));
  return (
    <SceneBackground style={{ paddingTop: 100 }}>
      <Form<object> initialValues={initialValues} onSubmit={() => undefined}>
        {({ values }) => (
          <>
            <FieldTextInputListRow
              title="FieldFormInput"
              titleIcon="document"
              sceneTitle="Enter Address"
              fields={[
                { id: 'firstName', mandatoryFieldConfig: firstNameConfig },
                { id: 'lastName', mandatoryFieldConfig: lastNameConfig },
              ]}
              handleSubmitValidation={acceptFirstName(firstName)}
            />
            <FieldDatePickerListRowDeprecated
              id="fieldDatePicker"
              titleIcon="calendarStroke"
              mandatoryFieldConfig={dateConfig}
            />
            <FieldDatePickerListRowDeprecated
              id="fieldDatePicker2"
              titleIcon="calendarStroke"
              mandatoryFieldConfig={dateConfig}
            />
            <FieldSelectListRow
              id="fieldSelect"
              title="FieldSelectListRow"
              titleIcon="message"
              sceneTitle="Select Country"
              mandatoryFieldConfig={selectConfig}
              options={languageOptions}
            />
            <TextComp fontSize={11} text={JSON.stringify(values)} />
          </>
        )}
      </Form>
    </SceneBackground>
  );
};
