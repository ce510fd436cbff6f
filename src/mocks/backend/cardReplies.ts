import type {
  OrderCardPayload,
  OrderCardResponse,
  PaymentCardKeyPayload,
  RetrievePinDKPayload,
  RetrievePinResponse,
} from '~/api/types/cards';
import { sendPaper } from '~/mocks/customer/papers/papers';
import { getPaperTexts } from '~/mocks/customer/papers/paperTexts';
import { addOrderedCard, blockCard, replaceCard } from '~/mocks/customer/paymentCards';
import { demoRsaPrivateKey } from '~/mocks/stubs/cards/demoRsaPrivateKey';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';

/** The kind of block, the PIN's length, the PIN, and a filling. */
const PIN_BLOCK = `14${'4729'}${'F'.repeat(11)}`;

const signFirst =
  (change: (cardCombinedKey: string) => void): MakeReply =>
  (delay) =>
    replyFromRequest(
      ({ cardCombinedKey }: PaymentCardKeyPayload) =>
        changeWhenSigned(signingBundleOperationStub(), () => change(cardCombinedKey)),
      delay,
    );

export const blockPaymentCard = signFirst(blockCard);
export const reorderCard = signFirst(replaceCard);

export const orderCard: MakeReply = () =>
  replyFromRequest((order: OrderCardPayload): OrderCardResponse => {
    sendPaper(getPaperTexts().cardAgreement, () => addOrderedCard(order));
    return { processId: '38120664' };
  });

/** The PIN under the key that the app has made up for this one answer. */
export const retrievePin: MakeReply = (delay) => async (request) => {
  const { getRsaPrivateKey, rsaDecrypt, tripleDESEncrypt } = await import(
    '~/platform/crypto/rsaAndTripleDes'
  );
  return replyFromRequest(({ sessionKey }: RetrievePinDKPayload): RetrievePinResponse => {
    const transportKey = rsaDecrypt(sessionKey, getRsaPrivateKey(demoRsaPrivateKey));
    return { encryptedPin: tripleDESEncrypt(PIN_BLOCK, transportKey) };
  }, delay)(request);
};
