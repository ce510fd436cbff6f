import type { GiroSystemTypeSE } from '~/api/types/enums';
import { formatSwedishGiroNumber } from '~/content/formatting/formatSwedishGiroNumber';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import type { PanelHeaderLine } from '~/ui/components/stack-panels/PanelHeader';
import { hasInsufficientFunds } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { usePaymentVerificationMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentVerificationMandatoryFormFields';
import { useCreditorName } from '~/ui/scenes/payments/swedish-giro/useCreditorName';

/** Who sent the invoice, and its reference. */
export const useInvoiceRows = (): PanelHeaderLine[] => {
  const { accountToShort: label } = usePaymentLabels();
  const { oCR: ocrField } = usePaymentVerificationMandatoryFormFields();
  const { getValue } = useFormValues();
  const giroType = getValue('giroType') as GiroSystemTypeSE;
  const giroNumber = (getValue('giroNumber') as string | undefined) ?? '';
  const { creditorName } = useCreditorName(giroType, giroNumber);
  const number = { value: formatSwedishGiroNumber(giroNumber, giroType), numeric: true };
  return [
    ...(creditorName
      ? [
          { label, value: creditorName },
          { ...number, subtleValue: true },
        ]
      : [{ label, ...number }]),
    { label: ocrField?.label, value: getValue('oCR') as string | undefined },
  ];
};

/** How many lines the account's header has beyond those of its account and the invoice's number. */
export const useExtraRowCount = () => {
  const { getValue } = useFormValues();
  const { account } = useTarnAccount((getValue('accountFrom') as string | undefined) ?? '');
  const isShort = hasInsufficientFunds(
    account,
    getValue('amount') as number,
    getValue('currencyCode') as string,
  );
  const shownRows = useInvoiceRows().filter(({ value }) => value).length;
  return shownRows - 1 + Number(isShort);
};
