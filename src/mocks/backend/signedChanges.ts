import type {
  CreateSigningBundlePayload,
  CreateSigningBundleResponse,
  SigningBundleOperation,
} from '~/api/types/signing';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { callStub, type MakeReply } from './stubReplies';

// By the addresses of the operations that wait for a signature.
const changes = new Map<string, () => void>();
const bundles = new Map<string, CreateSigningBundlePayload['operations']>();
let lastOperation = 0;

/** The change is made when the customer has signed the operation, and never when they leave. */
export const changeWhenSigned = (
  operation: SigningBundleOperation,
  change: () => void,
): SigningBundleOperation => {
  lastOperation += 1;
  const uri = `${operation.uri}/${lastOperation}`;
  changes.set(uri, change);
  return { ...operation, uri };
};

export const createSigningBundle: MakeReply = () =>
  replyFromRequest(({ operations }: CreateSigningBundlePayload) => {
    const bundle = callStub<CreateSigningBundleResponse>('createSigningBundleResponseStub');
    bundles.set(bundle.requestId, operations);
    return bundle;
  });

export const getSigningBundleReceipt: MakeReply = () =>
  replyFromRequest((_, request) => {
    const bundleId = readFromUrl(request, 'GET_SIGNING_BUNDLE_RECEIPT', '[BUNDLE_ID]');
    for (const { uri = '' } of bundles.get(bundleId) ?? []) {
      changes.get(uri)?.();
      changes.delete(uri);
    }
    return callStub('getSigningBundleReceiptResponse', request);
  });
