import {
  type DeclineConsentPayload,
  type GiveConsentPayload,
  type ListTermsPayload,
  TermStatus,
} from '~/api/types/terms';
import { getTerms, setTermStatus } from '~/mocks/customer/consents';
import { giveConsentResponse } from '~/mocks/stubs/terms/termsStubs';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';

export const listTerms: MakeReply = (delay) =>
  replyFromRequest(
    ({ scope, status }: ListTermsPayload) => ({
      terms: getTerms().filter(
        (term) => (!scope || term.scopes.includes(scope)) && (!status || term.status === status),
      ),
    }),
    delay,
  );

export const giveConsent: MakeReply = (delay) =>
  replyFromRequest(
    ({ termCombinedKeys }: GiveConsentPayload) =>
      changeWhenSigned(giveConsentResponse(), () => {
        for (const key of termCombinedKeys) {
          setTermStatus(key, TermStatus.ACCEPTED);
        }
      }),
    delay,
  );

export const declineConsent: MakeReply = (delay) =>
  replyFromRequest(({ termCombinedKey }: DeclineConsentPayload) => {
    setTermStatus(termCombinedKey, TermStatus.DECLINED);
    return {};
  }, delay);
