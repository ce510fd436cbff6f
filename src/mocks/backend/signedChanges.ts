import type {
  CreateSigningBundlePayload,
  SigningBundleOperation,
  SigningOperationReceiptItem,
} from '~/api/types/signing';
import { createSigningBundleResponseStub } from '~/mocks/stubs/signing/createSigningBundleResponseStub';
import { getSigningBundleReceiptResponse } from '~/mocks/stubs/signing/signingBundleReceipt';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

type Change = {
  make: () => void;
  /** What moves money has a line on the receipt. */
  receiptItem?: SigningOperationReceiptItem;
};

// By the addresses of the operations that wait for a signature.
const changes = new Map<string, Change>();
const bundles = new Map<string, CreateSigningBundlePayload['operations']>();
let lastOperation = 0;

/** The change is made when the customer has signed the operation, and never when they leave. */
export const changeWhenSigned = (
  operation: SigningBundleOperation,
  make: () => void,
  receiptItem?: SigningOperationReceiptItem,
): SigningBundleOperation => {
  lastOperation += 1;
  const uri = `${operation.uri}/${lastOperation}`;
  changes.set(uri, { make, receiptItem });
  return { ...operation, uri };
};

export const createSigningBundle: MakeReply = () =>
  replyFromRequest(({ operations }: CreateSigningBundlePayload) => {
    const bundle = createSigningBundleResponseStub();
    bundles.set(bundle.requestId, operations);
    return bundle;
  });

export const getSigningBundleReceipt: MakeReply = () =>
  replyFromRequest((_, request) => {
    const bundleId = readFromUrl(request, 'GET_SIGNING_BUNDLE_RECEIPT', '[BUNDLE_ID]');
    const items = (bundles.get(bundleId) ?? []).flatMap(({ uri = '' }) => {
      const change = changes.get(uri);
      changes.delete(uri);
      change?.make();
      return change?.receiptItem ?? [];
    });
    return items.length > 0 ? { items } : getSigningBundleReceiptResponse(request);
  });
