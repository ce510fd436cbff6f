/*
 * Takes a new settlement amount as text and asks for a plan calculated with it. The form holds the
 * amount as a string, `isPlainNumber` decides whether the button is enabled, and the submit
 * handler turns the string into a number. The field gets a formatter that relies on the same
 * check.
 */
import type { LoanAccountDetails } from '~/api/types/loans';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { OptionForm } from './OptionForm';
import { useCalculateLoanPlan } from './useCalculateLoanPlan';
import { useMandatoryFormFields } from './useMandatoryFormFields';

/**
 * Absent until something is typed; `isPlainNumber` then falls back to a text without digits, which
 * fails the check and keeps the button disabled.
 */
type SettlementForm = { settlementAmount?: string };

/** Anything else, such as "1.500", could be read as another amount. */
const isPlainNumber = (text = '') => /^\d+(\.\d{1,2})?$/.test(text);

export const ChooseSettlementAmount = ({
  accountLoanDetails,
}: {
  accountLoanDetails: LoanAccountDetails;
}) => {
  const { labels } = useLabelProvider<
    'settlementAmountInfoTextTitle' | 'settlementAmountInfoTextBody'
  >();
  const { settlementAmount } = useMandatoryFormFields();
  const intl = useIntl();
  const { calculateLoanPlan } = useCalculateLoanPlan(accountLoanDetails);
  const { amountToPay, remainingDebt } = accountLoanDetails.loanInformation;
  const currencyCode = amountToPay?.currencyCode ?? remainingDebt?.currencyCode;
  // "1500" and "1500.5" get currency formatting, while "1.500", with its three decimals, comes
  // back as typed. So does any entry if neither amount of the loan names a currency.
  const formatEntry = (text: string | undefined) =>
    isPlainNumber(text) && currencyCode
      ? intl.formatCurrency(Number(text), currencyCode, { showCurrencyDisplay: true })
      : text;
  return (
    <OptionForm<SettlementForm>
      accountLoanDetails={accountLoanDetails}
      title={labels.settlementAmountInfoTextTitle}
      body={labels.settlementAmountInfoTextBody}
      initialValues={{}}
      isValid={(form) => isPlainNumber(form.settlementAmount)}
      onSubmit={(form) => calculateLoanPlan({ newSettlementAmount: Number(form.settlementAmount) })}
    >
      <BoxTextInputFields
        sceneTitle={settlementAmount.label}
        fields={[
          {
            id: 'settlementAmount',
            mandatoryFieldConfig: settlementAmount,
            fieldIcon: 'coinsCircleArrow',
            keyboardType: 'number-pad',
            formatValue: formatEntry,
          },
        ]}
      />
    </OptionForm>
  );
};
