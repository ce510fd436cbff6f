import type {
  ListSelfServiceAgreementsResponse,
  UpdateSelfServiceAgreementsOrderPayload,
} from '~/api/types/agreements';
import { listSelfServiceAgreementsResponse } from '~/mocks/stubs/agreements/listSelfServiceAgreementsResponse';
import { updateSelfServiceAgreementsResponse } from '~/mocks/stubs/agreements/updateSelfServiceAgreementsResponse';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

/** Where the customer has put an agreement. */
const sortingKeys = new Map<string, number>();

export const listAgreements: MakeReply = () =>
  replyFromRequest(
    (): ListSelfServiceAgreementsResponse => ({
      selfServiceList: listSelfServiceAgreementsResponse.selfServiceList.map((agreement) => ({
        ...agreement,
        sortingKey: sortingKeys.get(agreement.agreementCombinedKey) ?? agreement.sortingKey,
      })),
    }),
  );

export const updateAgreementOrder: MakeReply = (delay) =>
  replyFromRequest((input: UpdateSelfServiceAgreementsOrderPayload) => {
    const reply = updateSelfServiceAgreementsResponse(input);
    for (const { agreement, sortingKey } of reply) {
      sortingKeys.set(agreement, sortingKey);
    }
    return reply;
  }, delay);
