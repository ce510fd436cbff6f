import type { ReactNode } from 'react';
import { isAllCarriedOut } from '~/api/guards/signingReceiptGuards';
import type { SigningBundleReceipt } from '~/api/types/signing';
import { BulkReceipt } from '~/ui/views/payment-receipts/BulkReceipt';

type Props = {
  /** What the bank says of the signed change. */
  receipt?: SigningBundleReceipt;
  /** The form's own receipt, which can only say that all is done. */
  children?: ReactNode;
};

/** What has become of a signed agreement. */
export const AgreementReceipt = ({ receipt, children }: Props) =>
  children && (!receipt || isAllCarriedOut(receipt)) ? (
    children
  ) : (
    <BulkReceipt receipt={receipt} icon="documentsPen" />
  );
