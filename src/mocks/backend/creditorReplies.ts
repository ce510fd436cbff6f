import {
  type GetGiroCreditorDenmarkDetailsResponse,
  type GetGiroCreditorSwedenDetailsResponse,
  OcrCodeValues,
} from '~/api/types/giro';
import { findCreditorName } from '~/mocks/customer/receivers';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

type Answer = GetGiroCreditorDenmarkDetailsResponse & GetGiroCreditorSwedenDetailsResponse;

export const getGiroCreditor: MakeReply = () =>
  replyFromRequest(({ giroNumber }: { giroNumber: string }): Answer => {
    const creditorName = findCreditorName(giroNumber);
    return creditorName
      ? {
          success: true,
          result: { creditorName, ocrCode: OcrCodeValues.EITHER_OCR_OR_MESSAGE_REQUIRED },
        }
      : { success: false };
  });
