import type { TarnAccount } from '~/api/types/accounts';
import type { UpdateAvtaleGiroAgreementRequest } from '~/api/types/paymentAgreements';
import type { Signable } from '~/api/types/signing';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { Receipt } from '~/ui/components/receipt/Receipt';
import { AgreementForm } from '../internal/AgreementForm';
import { dropBlanks } from '../internal/dropBlanks';
import { UnsavedChangesHeader } from '../internal/UnsavedChangesHeader';
import { useDescribeAccount } from '../internal/useDescribeAccount';
import { AmountLimitBoxInputField } from '../shared/AmountLimitBoxInputField';
import { usePaymentAgreementAvtaleGiroMandatoryFormFields } from '../shared/usePaymentAgreementAvtaleGiroMandatoryFormFields';
import { AccountNumberBoxInputField } from './AccountNumberBoxInputField';

export type AvtaleGiroFormValues = {
  readonly debitor: TarnAccount;
  /** The creditor's, with its clearing number. */
  readonly accountNumber: string;
  readonly kid: string;
  readonly amountLimit?: string;
  readonly ownText: string;
  /** Of an agreement that stands: the form doesn't ask for them. */
  readonly notifications?: boolean;
};

type Label = 'submitButtonCreateTitle' | 'infoText' | 'amountUnlimited' | 'avtaleGiro';

type Terms = Omit<UpdateAvtaleGiroAgreementRequest, 'paymentAgreementCombinedKey'>;

type Props = {
  /** Those of an agreement that is changed: creditor and KID stay as they are. */
  initialValues?: AvtaleGiroFormValues;
  send: (terms: Terms, accountNumber: string) => Promise<Signable>;
};

/**
 * The KID of an agreement that stands can't be corrected here, and may end in a hyphen. Without one, an
 * update would delete what the bank has.
 */
const keepOnlyRequired = (field: MandatoryFieldConfig): MandatoryFieldConfig => ({
  ...field,
  validationRules: field.validationRules.filter(({ type }) => type === ValidationRuleType.Required),
});

/** On what the customer agrees with a creditor that collects its bills. */
export const AvtaleGiroForm = ({ initialValues, send }: Props) => {
  const { labels } = useLabelProvider<Label>();
  const fields = usePaymentAgreementAvtaleGiroMandatoryFormFields();
  const { formatAccountNumber, formatCurrency } = useIntl();
  const describeAccount = useDescribeAccount();
  const getConfig = (id: keyof AvtaleGiroFormValues) => getMandatoryField(fields, id);
  const isEditing = initialValues !== undefined;
  const kidField = getConfig('kid');
  return (
    <AgreementForm<AvtaleGiroFormValues>
      initialValues={initialValues}
      submitTitle={labels.submitButtonCreateTitle}
      swipeTitle={labels.submitButtonCreateTitle}
      send={({ debitor, accountNumber, kid, amountLimit, ownText, notifications = false }) =>
        send(
          {
            debitor: debitor.accountCombinedKey,
            kid,
            ownText,
            amountLimit: amountLimit ? Number(amountLimit) : null,
            notifications,
          },
          accountNumber,
        )
      }
      renderReceipt={({ debitor, accountNumber, kid, amountLimit, ownText }) => (
        <Receipt
          title={labels.avtaleGiro}
          badgeIcon="coinsCircleArrow"
          details={[
            { term: getConfig('debitor').label, detail: describeAccount(debitor) },
            { term: getConfig('accountNumber').label, detail: formatAccountNumber(accountNumber) },
            { term: getConfig('kid').label, detail: kid },
            {
              term: getConfig('amountLimit').label,
              detail: amountLimit
                ? formatCurrency(amountLimit, 'NOK', { showCurrencyDisplay: true })
                : labels.amountUnlimited,
            },
            { term: getConfig('ownText').label, detail: ownText },
          ]}
        />
      )}
    >
      <UnsavedChangesHeader />
      <BoxInputSelectAccountField
        fieldId="debitor"
        mandatoryFormField={getConfig('debitor')}
        state="debit"
      />
      <AccountNumberBoxInputField
        mandatoryFieldConfig={getConfig('accountNumber')}
        disabled={isEditing}
      />
      <BoxTextInputFields
        sceneTitle={kidField.label}
        autoFocus
        disabled={isEditing}
        fields={[
          {
            id: 'kid',
            mandatoryFieldConfig: isEditing ? keepOnlyRequired(kidField) : kidField,
            keyboardType: 'numbers-and-punctuation',
            inputFilter: dropBlanks,
            hideRequiredAsterix: isEditing,
          },
        ]}
      />
      <AmountLimitBoxInputField mandatoryFormField={getConfig('amountLimit')} />
      <BoxTextInputFields
        sceneTitle={getConfig('ownText').label}
        autoFocus
        fields={[{ id: 'ownText', mandatoryFieldConfig: getConfig('ownText') }]}
      />
      {isEditing && <InfoTextNote text={labels.infoText} />}
    </AgreementForm>
  );
};
