import { useApi } from '~/api/provider/useApi';
import {
  BundleAuthorizationStatus,
  type OutboxBundleReceipt,
  OutboxPaymentStatus,
  type SignableBundle,
  SignableBundleVersion,
} from '~/api/types/signing';
import { assertExists } from '~/base/assertExists';
import { UnconfirmedSigningError } from './signingErrors';
import { withinTime } from './withinTime';

/** Milliseconds. Most who leave haven't signed, and want their form back. */
const LONGEST_WAIT = 5000;

const signedStatuses: readonly OutboxPaymentStatus[] = [
  OutboxPaymentStatus.COMPLETED,
  OutboxPaymentStatus.APPROVED,
  OutboxPaymentStatus.SIGNED,
  OutboxPaymentStatus.SETTLED,
  OutboxPaymentStatus.BEEING_PROCESSED,
  OutboxPaymentStatus.READY_FOR_SEND,
];

const isAnySigned = ({ outboxItems, paymentsFileItems }: OutboxBundleReceipt) =>
  [...(outboxItems ?? []), ...(paymentsFileItems ?? [])].some(({ status }) =>
    signedStatuses.includes(status),
  );

/**
 * Asks the bank whether a customer had signed before they closed the page. Of its receipts only those of
 * older bundles tell that: others may look alike with and without a signature. Fails if it doesn't answer.
 */
export const useIsSigned = () => {
  const api = useApi();

  const ask = async ({ requestId: bundleId, version }: SignableBundle) => {
    try {
      const { authorizationStatus } = await api.getSigningBundleStatus({ bundleId });
      return assertExists(authorizationStatus) === BundleAuthorizationStatus.COMPLETED;
    } catch (error) {
      if (version !== SignableBundleVersion.VERSION_1) {
        throw error;
      }
      return isAnySigned(await api.getOutboxBundleReceipt({ bundleId }));
    }
  };

  return (bundle: SignableBundle) =>
    withinTime(LONGEST_WAIT, ask(bundle)).catch((error: unknown) => {
      throw new UnconfirmedSigningError(undefined, error);
    });
};
