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

const withinWait = async <Answer>(answer: Promise<Answer>) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No answer in time')), LONGEST_WAIT);
  });
  return Promise.race([answer, silence]).finally(() => clearTimeout(timer));
};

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
    withinWait(ask(bundle)).catch((error: unknown) => {
      throw new UnconfirmedSigningError(undefined, error);
    });
};
