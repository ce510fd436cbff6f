import { FORM_ERROR } from 'final-form';
import { useRef, useState } from 'react';
import type { SigningBundleReceipt } from '~/api/types/signing';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { type SavingOptions, useSaving } from '~/ui/scenes/signing/shared/useSaving';

export type AgreementOptions<Values> = Pick<
  SavingOptions<Values>,
  'kind' | 'send' | 'signingOptions' | 'staysUnsigned'
>;

/** Orders or changes an agreement, and has the customer sign it. */
export const useAgreementApproval = <Values extends object>({
  kind = 'change',
  send,
  signingOptions,
  staysUnsigned = true,
}: AgreementOptions<Values>) => {
  const { navigateCloseOverlay } = useAppNavigation();
  const [state, setState] = useState<SwipeApproveState>(SwipeApproveState.SWIPE_IDLE);
  // The receipt tells what was sent, whatever is read anew after it.
  const [sentValues, setSentValues] = useState<Values>();
  const hasFailed = useRef(false);
  const [receipt, setReceipt] = useState<SigningBundleReceipt>();
  const { save } = useSaving<Values>({
    kind,
    send,
    signingOptions,
    staysUnsigned,
    onSaved: ({ receipt: signed }) => {
      setReceipt(signed);
      setState(SwipeApproveState.SUCCESS);
    },
    onFailed: ({ explain }) => {
      hasFailed.current = true;
      setState(SwipeApproveState.SWIPE_IDLE);
      explain();
    },
    // Beneath a new agreement lies the choice that leads to it.
    onUnsettled: navigateCloseOverlay,
  });

  const submit = async (values: Values) => {
    hasFailed.current = false;
    setSentValues(values);
    setState(SwipeApproveState.PENDING);
    await save(values);
    // What wasn't ordered isn't thrown away without a question.
    return hasFailed.current ? { [FORM_ERROR]: 'Not ordered' } : undefined;
  };
  return { state, sentValues, receipt, submit };
};
