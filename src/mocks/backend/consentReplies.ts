import { type GiveConsentPayload, type ListTermsPayload, TermStatus } from '~/api/types/terms';
import { getAssentLetters, getTerms, setTermStatus } from '~/mocks/customer/consents';
import { giveConsentResponse } from '~/mocks/stubs/terms/termsStubs';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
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
  replyFromRequest((_, request) => {
    const key = readFromUrl(request, 'DECLINE_CONSENT', '[TERM_COMBINED_KEY]');
    setTermStatus(key, TermStatus.DECLINED);
    return {};
  }, delay);

export const listAssentLetters: MakeReply = () => replyFromRequest(getAssentLetters);

const answerAssentLetter =
  (accepted: boolean): MakeReply =>
  () =>
    replyFromRequest((_, request) => {
      const key = readFromUrl(request, 'ACCEPT_ASSENT_LETTER', '[ASSENT_LETTER_KEY]');
      const letter = getAssentLetters().find((other) => other.key === key);
      if (letter) {
        letter.accepted = accepted;
      }
      return {};
    });

export const acceptAssentLetter = answerAssentLetter(true);
export const declineAssentLetter = answerAssentLetter(false);
