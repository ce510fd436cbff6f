import { useEffect } from 'react';
import { useFormState } from 'react-final-form';
import { cleanupList, getNumberOfPanelRows } from '~/ui/scenes/payments/internal/paymentPanelRules';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { ForeignRowCounts } from './foreignPanels';
import { initialForeignRowCounts } from './foreignPanels';

const subscription = { values: true };

/** Tells how many lines sum up the bank and the recipient: the panels' headers are as high as they need. */
export const ForeignRowCounter = ({
  onChange,
}: {
  onChange: (counts: ForeignRowCounts) => void;
}) => {
  const { values } = useFormState<ForeignTransferFormValues>({ subscription });
  const bankInfo = getNumberOfPanelRows([
    values.recipient_bank_bankCode,
    values.recipient_bank_name,
    cleanupList(values.recipient_bank_address),
    values.costType,
    values.transferDate,
    values.paymentCode,
    values.paymentCodeMessage,
  ]);
  const recipientInfo = Math.max(
    initialForeignRowCounts.recipientInfo,
    getNumberOfPanelRows([
      values.recipient_name,
      values.recipient_countryCode,
      cleanupList(values.recipient_address),
      values.messageToPayee,
      values.clearingCode,
    ]),
  );
  useEffect(() => onChange({ bankInfo, recipientInfo }), [onChange, bankInfo, recipientInfo]);
  return null;
};
