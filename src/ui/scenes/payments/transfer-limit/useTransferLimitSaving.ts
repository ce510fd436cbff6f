import { useSetTransactionLimit } from '~/api/queries/payments/useSetTransactionLimit';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';

/** A field that is empty is absent. */
export type LimitForm = { paymentLimit?: string };

/** Has the customer sign the new limit, and closes the screen. After a failure it stays. */
export const useTransferLimitSaving = () => {
  const { mutateAsync: setTransactionLimit } = useSetTransactionLimit();
  return useSaving<LimitForm>({
    kind: 'setting',
    errorConfig: NO_ACTION_ERROR_CONFIG,
    send: ({ paymentLimit = '' }) =>
      setTransactionLimit({ limit: Number.parseInt(paymentLimit, 10) }),
  });
};
