import { useState } from 'react';
import { isHalfSigned } from '~/api/guards/signingReceiptGuards';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useOnPaymentSuccess } from '~/ui/scenes/signing/shared/useOnPaymentSuccess';
import { type SavingOptions, useSaving } from '~/ui/scenes/signing/shared/useSaving';

type Options<Form> = Pick<SavingOptions<Form>, 'errorConfig' | 'onFailed'> & {
  /** Payments that are made out here, in place of those that wait for an approval. */
  kind?: 'payment' | 'approval';
  /** Asks the bank, which answers what is to be signed. */
  send: (form: Form) => Promise<Signable>;
  /** For what needed no signature of this customer: the bank sends no receipt then, only a status. */
  createReceipt: (status: string | undefined) => SigningBundleReceipt;
  /** What the bank has refused of them before the signature: the receipt tells that as well. */
  getRefused?: () => SigningBundleReceipt['rejected'];
  onApproved?: () => void;
};

/** Approves several operations with one signature, and tells what came of each. */
export const useBulkApproval = <Form = void>({
  kind = 'approval',
  send,
  createReceipt,
  getRefused = () => [],
  onApproved,
  ...whenFailed
}: Options<Form>) => {
  const [receipt, setReceipt] = useState<SigningBundleReceipt>();
  const refreshAccounts = useOnPaymentSuccess();
  const { isSaving, save } = useSaving<Form>({
    ...whenFailed,
    kind,
    send,
    showsRefusals: true,
    onSaved: ({ receipt: signed, status }) => {
      const { succeeded, rejected } = signed ?? createReceipt(status);
      setReceipt({ succeeded, rejected: [...getRefused(), ...rejected] });
      refreshAccounts();
      onApproved?.();
    },
  });

  const getState = () => {
    if (isSaving) {
      return SwipeApproveState.PENDING;
    }
    return receipt ? SwipeApproveState.SUCCESS : SwipeApproveState.SWIPE_IDLE;
  };
  /** A receipt may tell of refusals alone, and of what others still have to sign. */
  const isApproved = !!receipt?.succeeded.some((item) => !isHalfSigned(item));
  return { approvalState: getState(), receipt, isApproved, approve: save };
};
