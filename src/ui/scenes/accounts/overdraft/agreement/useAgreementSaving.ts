import { useState } from 'react';
import { useCreateAvoidOverdraftAgreement } from '~/api/queries/accounts/useCreateAvoidOverdraftAgreement';
import { useEditAvoidOverdraftAgreement } from '~/api/queries/accounts/useEditAvoidOverdraftAgreement';
import type { SweepAgreement } from '~/api/types/accounts';
import { assertExists } from '~/base/assertExists';
import { useDispatchErrorAndIgnoreNavigation } from '~/core/errors/useDispatchError';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSignableChange } from '~/ui/scenes/signing/shared/useSignableChange';
import { getAccountKeys, type OverdraftForm } from './overdraftForm';

/** Changes the agreement, or makes a new one, and has the customer sign that. */
export const useAgreementSaving = (sweepAgreement?: SweepAgreement) => {
  const { mutateAsync: createAgreement } = useCreateAvoidOverdraftAgreement();
  const { mutateAsync: editAgreement } = useEditAvoidOverdraftAgreement();
  const signChange = useSignableChange();
  const { dispatchErrorAndIgnoreNavigation } = useDispatchErrorAndIgnoreNavigation();
  const [swipeApproveState, setSwipeApproveState] = useState<SwipeApproveState>(
    SwipeApproveState.SWIPE_IDLE,
  );

  const request = (form: OverdraftForm) => {
    const coverageAccounts = getAccountKeys(form.coverageAccounts);
    return sweepAgreement
      ? editAgreement({ reverseSweepCombinedKey: sweepAgreement.sweepAgreement, coverageAccounts })
      : createAgreement({
          protectedAccount: assertExists(form.protectedAccount).accountCombinedKey,
          coverageAccounts,
        });
  };

  const save = async (form: OverdraftForm) => {
    setSwipeApproveState(SwipeApproveState.PENDING);
    try {
      await signChange(await request(form));
      setSwipeApproveState(SwipeApproveState.SUCCESS);
    } catch (error) {
      setSwipeApproveState(SwipeApproveState.SWIPE_IDLE);
      dispatchErrorAndIgnoreNavigation(error);
    }
  };
  return { swipeApproveState, save };
};
