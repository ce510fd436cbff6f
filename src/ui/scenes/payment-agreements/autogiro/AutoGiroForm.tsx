import { useFormState } from 'react-final-form';
import { useAutogiroCreditorDetails } from '~/api/queries/paymentAgreements/useAutogiroCreditorDetails';
import type { TarnAccount } from '~/api/types/accounts';
import type { Signable } from '~/api/types/signing';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { AgreementForm } from '../internal/AgreementForm';
import { UnsavedChangesHeader } from '../internal/UnsavedChangesHeader';
import { AutoGiroDetailsView } from './AutoGiroDetailsView';
import { BoxInputBgAndPayeeNumber } from './BoxInputBgAndPayeeNumber';
import { usePaymentAgreementAutoGiroMandatoryFormFields } from './usePaymentAgreementAutoGiroMandatoryFormFields';

export type AutoGiroFormValues = {
  readonly debitor: TarnAccount;
  readonly bgNumber: string;
  readonly payeeNumber?: string;
};

export const AutoGiroFormMode = { EDIT: 'Edit', CREATE: 'Create' } as const;
export type AutoGiroFormMode = (typeof AutoGiroFormMode)[keyof typeof AutoGiroFormMode];

type Label = `submitButton${AutoGiroFormMode}Title` | 'autoGiroEditInfoText';

/** The note waits for the details above it, which would push it down. */
const CreditorPanel = ({ note }: { note?: string }) => {
  const { values } = useFormState<Partial<AutoGiroFormValues>>({ subscription: { values: true } });
  const { bgNumber, payeeNumber } = values;
  const { data, isLoading } = useAutogiroCreditorDetails(bgNumber ? { bgNumber } : undefined);
  return (
    <>
      {data && <AutoGiroDetailsView details={data} payeeNumber={payeeNumber} />}
      {note && !isLoading && <InfoTextNote text={note} />}
    </>
  );
};

type Props = {
  autoGiroFormMode: AutoGiroFormMode;
  initialValues?: Partial<AutoGiroFormValues>;
  send: (values: AutoGiroFormValues) => Promise<Signable>;
};

/** Lets a creditor collect its bills; of an agreement that stands, only the account can change. */
export const AutoGiroForm = ({ autoGiroFormMode, initialValues, send }: Props) => {
  const { labels } = useLabelProvider<Label>();
  const fields = usePaymentAgreementAutoGiroMandatoryFormFields();
  const isEditing = autoGiroFormMode === AutoGiroFormMode.EDIT;
  const submitTitle = labels[`submitButton${autoGiroFormMode}Title`];
  return (
    <AgreementForm<AutoGiroFormValues>
      initialValues={initialValues}
      submitTitle={submitTitle}
      swipeTitle={submitTitle}
      send={send}
    >
      <UnsavedChangesHeader />
      <BoxInputSelectAccountField
        fieldId="debitor"
        mandatoryFormField={getMandatoryField(fields, 'debitor')}
        state="debit"
      />
      <BoxInputBgAndPayeeNumber
        bgMandatoryFormField={getMandatoryField(fields, 'bgNumber')}
        disabled={isEditing}
      />
      <CreditorPanel note={isEditing ? labels.autoGiroEditInfoText : undefined} />
    </AgreementForm>
  );
};
