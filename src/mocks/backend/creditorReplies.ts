import type {
  GetGiroCreditorDenmarkDetailsResponse,
  GetGiroCreditorSwedenDetailsResponse,
} from '~/api/types/giro';
import { getReceivers } from '~/mocks/customer/receivers';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

type Answer = GetGiroCreditorDenmarkDetailsResponse & GetGiroCreditorSwedenDetailsResponse;

/** The bank knows the numbers that stand on the customer's bills. */
export const getGiroCreditor: MakeReply = () =>
  replyFromRequest(({ giroNumber }: { giroNumber: string }): Answer => {
    const creditor = getReceivers().find(
      ({ giroPayment }) => giroPayment?.giroData.giroNumber === giroNumber,
    );
    return creditor
      ? { success: true, result: { creditorName: creditor.name } }
      : { success: false };
  });
