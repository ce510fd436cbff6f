import { useState } from 'react';
import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import { isHalfSigned } from '~/api/guards/signingReceiptGuards';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { isUnconfirmed, signAndConfirm } from '~/ui/scenes/signing/shared/signAndConfirm';
import { useExplainUnconfirmed } from '~/ui/scenes/signing/shared/useExplainUnconfirmed';
import { useOnPaymentSuccess } from '~/ui/scenes/signing/shared/useOnPaymentSuccess';
import { useRejectedSigningOperationErrorHandler } from '~/ui/scenes/signing/shared/useRejectedSigningOperationErrorHandler';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import {
  type SigningOutcome,
  useSignableWithReceipt,
} from '~/ui/scenes/signing/shared/useSignable';

type Options<Form> = {
  /** Asks the bank, which answers what is to be signed. */
  send: (form: Form) => Promise<Signable>;
  /** For what the bank did at once, without a signature: it sends no receipt then. */
  createReceipt: () => SigningBundleReceipt;
  onApproved?: () => void;
  /** Also when the customer doesn't sign. */
  onFailed?: () => void;
  /** The screen stays open then, for another attempt. */
  canTryAgain?: boolean;
};

/** Approves several operations with one signature, and tells what came of each. */
export const useBulkApproval = <Form = void>({
  send,
  createReceipt,
  onApproved,
  onFailed,
  canTryAgain = false,
}: Options<Form>) => {
  const [receipt, setReceipt] = useState<SigningBundleReceipt>();
  const sign = useSignableWithReceipt();
  const refreshAccounts = useOnPaymentSuccess();
  const explainFailure = useRejectedSigningOperationErrorHandler(() => !canTryAgain);
  const explainUnconfirmed = useExplainUnconfirmed();
  const { navigateGoBack } = useAppNavigation();
  const { isSaving, save } = useSaving<Form, SigningOutcome>({
    send,
    sign: (signable) => signAndConfirm(sign, signable),
    onSaved: ({ receipt: outcome }) => {
      setReceipt(outcome && isBundleReceiptResponse(outcome) ? outcome : createReceipt());
      refreshAccounts();
      onApproved?.();
    },
    onFailed: (error) => {
      onFailed?.();
      if (isUnconfirmed(error)) {
        // The list beneath is read anew.
        explainUnconfirmed(error, navigateGoBack);
      } else {
        explainFailure(error);
      }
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
