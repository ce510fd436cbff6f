import { useState } from 'react';
import { useCreateAvtalegiroPaymentAgreement } from '~/api/queries/paymentAgreements/useCreateAvtalegiroPaymentAgreement';
import { useCreateGiroPayment } from '~/api/queries/payments/useCreateGiroPayment';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { usePaymentSubmission } from '~/ui/scenes/payments/frame/usePaymentSubmission';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { getOperations } from '~/ui/scenes/signing/shared/normalizeSignable';
import { getAgreement, getCommonFields, getDate } from './norwegianRequests';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';
import { useDescribeNorwegianReceipt } from './useDescribeNorwegianReceipt';

type Options = Pick<PaymentStackProps, 'openPanelCover' | 'showReceipt' | 'navigateToPanel'> & {
  payload?: PaymentPayload;
};

const SNOOZE_TIME = 300;

/** Pays an e-invoice. Its sender may be allowed to collect the next ones. */
export const usePaymentNOEFaktura = (options: Options) => {
  const { mutateAsync: createGiroPayment } = useCreateGiroPayment();
  const { mutateAsync: createAgreement } = useCreateAvtalegiroPaymentAgreement();
  const [createAvtalegiroAgreement, onChangeCreateAvtalegiroAgreement] = useState(false);

  const submission = usePaymentSubmission<PaymentNOExternalFormValues>({
    ...options,
    prefersSignedReceipt: () => true,
    signingOptions: { snoozeTime: SNOOZE_TIME },
    createPayment: async (values, mode) => {
      const agreements = createAvtalegiroAgreement
        ? getOperations(
            await createAgreement({
              ...getAgreement(values),
              ownText: values.transactionNoteSender ?? '',
            }),
          )
        : [];
      const payment = await createGiroPayment({
        ...mode,
        ...getCommonFields(values),
        paymentDate: getDate(values),
        giroData: { giroNumber: values.giroNumberNO ?? '', kid: values.kid },
        paymentSpeedOptions: MoneyTransferPaymentSpeedType.NORMAL,
      });
      return [...agreements, ...getOperations(payment)];
    },
    describeReceipt: useDescribeNorwegianReceipt(),
  });
  return { ...submission, createAvtalegiroAgreement, onChangeCreateAvtalegiroAgreement };
};
