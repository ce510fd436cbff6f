import type { ReactNode } from 'react';
import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import {
  creditorNameFromGiroCreditorSwedenDetails,
  useGetGiroCreditorSwedenDetails,
} from '~/api/queries/payments/useGetGiroCreditorSwedenDetails';
import type { GetGiroCreditorSwedenDetailsPayload } from '~/api/types/giro';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import type { PaymentReceipt } from './PaymentResponseView';

type Props = {
  receipt?: PaymentReceipt;
  children: (receipt: PaymentReceipt | undefined) => ReactNode;
};

const addCreditorName = (receipt: PaymentReceipt | undefined, creditorName?: string) =>
  !receipt || !creditorName || isBundleReceiptResponse(receipt)
    ? receipt
    : { ...receipt, title: creditorName, titleNumber: receipt.title };

/** Names the receiver of a Swedish giro payment, of whom the receipt knows only the number. */
export const ExtendsSEGiroReceipt = ({ receipt, children }: Props) => {
  const { getValue } = useFormValues();
  const giroType = getValue('giroType') as GetGiroCreditorSwedenDetailsPayload['giroType'];
  const giroNumber = getValue('giroNumber') as string | undefined;
  const { data } = useGetGiroCreditorSwedenDetails(
    giroType && giroNumber ? { giroType, giroNumber } : undefined,
  );
  return children(addCreditorName(receipt, creditorNameFromGiroCreditorSwedenDetails(data)));
};
