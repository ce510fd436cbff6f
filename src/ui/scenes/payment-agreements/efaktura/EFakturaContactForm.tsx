import { type ComponentRef, useRef } from 'react';
import type { TextInput } from 'react-native';
import { assertExistsAll } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import type { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Form } from '~/ui/components/form/adapter/Form';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardFormLayout } from '~/ui/components/form/keyboard/KeyboardFormLayout';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { LoadView } from '~/ui/components/loading/LoadView';
import { colorScheme } from '~/ui/components/theme/colorScheme';

export type EFakturaContactValues = {
  emailAddress?: string;
  mobileNumber?: string;
  emailNotifications?: boolean;
};

/** Free to be off: a rule that asks for a value would have every customer take the notices. */
const NotificationSwitch = ({ label }: Pick<MandatoryFieldConfig, 'label'>) => {
  const { value, change } = useFormField<boolean>('emailNotifications');
  return <ListRowSwitch title={label} value={Boolean(value)} onValueChange={change} />;
};

type Props = {
  sceneType: SceneType;
  initialValues?: EFakturaContactValues;
  isSaving: boolean;
  onSubmit: (values: EFakturaContactValues) => Promise<void>;
};

/** How the customer is told of new e-invoices. */
export const EFakturaContactForm = ({ sceneType, initialValues, isSaving, onSubmit }: Props) => {
  const { labels } = useLabelProvider<'submitButtonTitle'>();
  const fields = useSelectorWithParams(dataContextSelector.mandatoryFieldsByType, sceneType);
  const { emailAddress, mobileNumber, emailNotifications } = assertExistsAll({
    emailAddress: fields.emailAddress,
    mobileNumber: fields.mobileNumber,
    emailNotifications: fields.emailNotifications,
  });
  const numberRef = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <LoadView loading={isSaving} keepChildStaged>
      <Form<EFakturaContactValues>
        initialValues={initialValues}
        keepDirtyOnReinitialize
        onSubmit={onSubmit}
      >
        {({ handleSubmit, hasValidationErrors }) => (
          <KeyboardFormLayout
            submitButtonLabel={labels.submitButtonTitle}
            isSubmitDisabled={hasValidationErrors || isSaving}
            onSubmitPress={handleSubmit}
            barColor={colorScheme.mutedColors.mute1.bg.color}
          >
            <FieldTextInput
              id="emailAddress"
              mandatoryFieldConfig={emailAddress}
              autoFocus
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
              returnKeyType="next"
              onSubmitEditing={() => numberRef.current?.focus()}
            />
            <FieldTextInput
              inputRef={numberRef}
              id="mobileNumber"
              mandatoryFieldConfig={mobileNumber}
              keyboardType="phone-pad"
            />
            <NotificationSwitch label={emailNotifications.label} />
          </KeyboardFormLayout>
        )}
      </Form>
    </LoadView>
  );
};
