import { useState } from 'react';
import { useCreateAvoidOverdraftAgreement } from '~/api/queries/accounts/useCreateAvoidOverdraftAgreement';
import { useEditAvoidOverdraftAgreement } from '~/api/queries/accounts/useEditAvoidOverdraftAgreement';
import type { SweepAgreement } from '~/api/types/accounts';
import { assertExists } from '~/base/assertExists';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { getAccountKeys, type OverdraftForm } from './overdraftForm';

/** Changes the agreement, or makes a new one, and has the customer sign that. */
export const useAgreementSaving = (sweepAgreement?: SweepAgreement) => {
  const { mutateAsync: createAgreement } = useCreateAvoidOverdraftAgreement();
  const { mutateAsync: editAgreement } = useEditAvoidOverdraftAgreement();
  const [isSaved, setIsSaved] = useState(false);

  const { isSaving, save } = useSaving<OverdraftForm>({
    kind: 'setting',
    staysUnsigned: true,
    send: async (form) => {
      const coverageAccounts = getAccountKeys(form.coverageAccounts);
      return sweepAgreement
        ? editAgreement({
            reverseSweepCombinedKey: sweepAgreement.sweepAgreement,
            coverageAccounts,
          })
        : createAgreement({
            protectedAccount: assertExists(form.protectedAccount).accountCombinedKey,
            coverageAccounts,
          });
    },
    onSaved: () => setIsSaved(true),
  });

  const restingState = isSaved ? SwipeApproveState.SUCCESS : SwipeApproveState.SWIPE_IDLE;
  return { swipeApproveState: isSaving ? SwipeApproveState.PENDING : restingState, save };
};
