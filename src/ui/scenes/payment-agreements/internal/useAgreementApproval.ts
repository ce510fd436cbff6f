import { FORM_ERROR } from 'final-form';
import { useRef, useState } from 'react';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { SigningOptions } from '~/ui/scenes/signing/shared/useSignable';

/** Orders or changes an agreement, and has the customer sign it. */
export const useAgreementApproval = <Values extends object>(
  send: (values: Values) => Promise<Signable>,
  isNew: boolean,
  signingOptions?: SigningOptions,
) => {
  const { navigateCloseOverlay } = useAppNavigation();
  const [state, setState] = useState<SwipeApproveState>(SwipeApproveState.SWIPE_IDLE);
  // The receipt tells what was sent, whatever is read anew after it.
  const [sentValues, setSentValues] = useState<Values>();
  const isRefused = useRef(false);
  const [receipt, setReceipt] = useState<SigningBundleReceipt>();
  const { save } = useSaving<Values>({
    // A refused one that is ordered anew would pay beside the first, month after month.
    kind: isNew ? 'payment' : 'change',
    send,
    signingOptions,
    onSaved: ({ receipt: signed }) => {
      setReceipt(signed);
      setState(SwipeApproveState.SUCCESS);
    },
    onRefused: ({ explain }) => {
      isRefused.current = true;
      setState(SwipeApproveState.SWIPE_IDLE);
      explain();
    },
    // Beneath a new agreement lies the choice that leads to it.
    onUnsettled: navigateCloseOverlay,
  });

  const submit = async (values: Values) => {
    isRefused.current = false;
    setSentValues(values);
    setState(SwipeApproveState.PENDING);
    await save(values);
    // What wasn't ordered isn't thrown away without a question.
    return isRefused.current ? { [FORM_ERROR]: 'Not ordered' } : undefined;
  };
  return { state, sentValues, receipt, submit };
};
