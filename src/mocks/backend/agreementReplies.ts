import type {
  ListSelfServiceAgreementsResponse,
  UpdateSelfServiceAgreementsOrderPayload,
} from '~/api/types/agreements';
import type { AgreementPreferences } from '~/api/types/customerPreferences';
import { SegmentType } from '~/api/types/SegmentType';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { getHolderName } from '~/mocks/customer/holders';
import { keep } from '~/mocks/customer/keep';
import { listSelfServiceAgreementsResponse } from '~/mocks/stubs/agreements/listSelfServiceAgreementsResponse';
import { MOCK_AGREEMENTS } from '~/mocks/stubs/agreements/mockAgreements';
import { updateSelfServiceAgreementsResponse } from '~/mocks/stubs/agreements/updateSelfServiceAgreementsResponse';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

/** Where the customer has put an agreement. */
const getSortingKeys = keep(() => new Map<string, number>());

export const listAgreements: MakeReply = () =>
  replyFromRequest(
    (): ListSelfServiceAgreementsResponse => ({
      selfServiceList: listSelfServiceAgreementsResponse.selfServiceList.map((agreement) => ({
        ...agreement,
        userName: getDemoCustomer().fullName,
        primaryOwnerName: getHolderName(agreement.agreementCombinedKey),
        sortingKey: getSortingKeys().get(agreement.agreementCombinedKey) ?? agreement.sortingKey,
      })),
    }),
  );

export const updateAgreementOrder: MakeReply = (delay) =>
  replyFromRequest((input: UpdateSelfServiceAgreementsOrderPayload) => {
    const reply = updateSelfServiceAgreementsResponse(input);
    for (const { agreement, sortingKey } of reply) {
      getSortingKeys().set(agreement, sortingKey);
    }
    return reply;
  }, delay);

/** Which agreements the customer wants to see in each of the bank's two parts. */
const getPreferences = keep(() => ({
  current: {
    privateAgreements: MOCK_AGREEMENTS,
    businessAgreements: MOCK_AGREEMENTS,
    segmentType: SegmentType.PRIVATE,
  } as AgreementPreferences,
}));

export const getAgreementPreferences: MakeReply = () =>
  replyFromRequest(() => getPreferences().current);

export const saveAgreementPreferences: MakeReply = () =>
  replyFromRequest((preferences: AgreementPreferences) => {
    getPreferences().current = preferences;
    return {};
  });
