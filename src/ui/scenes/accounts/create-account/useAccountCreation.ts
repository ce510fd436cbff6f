import { useEffect, useState } from 'react';
import { queryClient } from '~/api/provider/queryClient';
import { useCreateAccount } from '~/api/queries/accounts/useCreateAccount';
import { useCreateAccountProcessStatus } from '~/api/queries/accounts/useCreateAccountProcessStatus';
import { notificationsCountQueryCategory } from '~/api/queries/notifications/useNotificationsCount';
import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { CreateAccountProcessStatus } from '~/api/types/enums';
import { assertIsDefined } from '~/base/errors/errors';
import type { BankProduct } from '~/content/dataContext/BankProduct';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { UnconfirmedSigningError } from '~/ui/scenes/signing/shared/signingErrors';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

const POLLING_INTERVAL = 3000;

export type CreateAccountForm = {
  /** The id of the account holder. */
  accountHolder?: string;
  productCode?: string;
  accountName?: string;
};

/** The document that the customer has to sign is ready. */
const isReady = (status: CreateAccountProcessStatus | undefined) =>
  status === CreateAccountProcessStatus.WAITING_SUBPROCESS;

/**
 * Asks the bank for a new account, and waits until it has prepared the document to sign. Meanwhile the
 * screen can be left: the customer finds the document among the others later, too.
 */
export const useAccountCreation = (
  accountHolders: readonly TarnAccountHolder[],
  products: readonly BankProduct[],
) => {
  const { mutateAsync: createAccount } = useCreateAccount();
  const [processId, setProcessId] = useState<string>();
  // A failure is no reason to order a second account: the document comes all the same.
  const { data } = useCreateAccountProcessStatus(processId ? { processId } : undefined, {
    refetchInterval: ({ state }) => !isReady(state.data?.status) && POLLING_INTERVAL,
  });
  const isPrepared = isReady(data?.status);
  useEffect(() => {
    if (isPrepared) {
      void queryClient.invalidateQueries({ queryKey: [notificationsCountQueryCategory] });
    }
  }, [isPrepared]);

  const { isSaving: isRequested, save } = useSaving<CreateAccountForm>({
    send: async (form) => {
      const holder = accountHolders.find(({ id }) => id === form.accountHolder);
      const product = products.find(({ productCode }) => productCode === form.productCode);
      assertIsDefined(holder, 'Expected an account holder');
      assertIsDefined(product?.productCode, 'Expected a product');
      const ordered = await createAccount({
        accountName: form.accountName ?? '',
        accountProductCode: product.productCode,
        agreementCombinedKey: holder.selfServiceAgreement,
        documentBundleName: product.documentBundleName,
      });
      if (!ordered.processId) {
        // The bank has taken the order, and nobody can follow it.
        throw new UnconfirmedSigningError('Expected a process');
      }
      setProcessId(ordered.processId);
      return undefined;
    },
    // The screen may be left now.
    onSaved: () => {},
  });

  const getState = (): SwipeApproveState => {
    if (isPrepared) {
      return SwipeApproveState.SUCCESS;
    }
    return isRequested || processId !== undefined
      ? SwipeApproveState.PENDING
      : SwipeApproveState.BUTTON_IDLE;
  };
  return { swipeApproveState: getState(), submit: save };
};
