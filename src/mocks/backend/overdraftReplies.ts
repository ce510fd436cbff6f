import type {
  CreateAvoidOverdraftAgreementPayload,
  EditAvoidOverdraftAgreementPayload,
  ListAvoidOverdraftAgreementsResponse,
  ReverseSweep,
  SweepAgreement,
} from '~/api/types/accounts';
import { referToAccount } from '~/mocks/stubs/accounts/avoidOverdraft';
import { findMockAccount } from '~/mocks/stubs/accounts/listAccountsResponse';
import type { MockRequest } from './MockRequest';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';
import { callStub, type MakeReply } from './stubReplies';

let keptAgreements: readonly ReverseSweep[] | undefined;
let lastKey = 0;

const getAgreements = () => {
  keptAgreements ??=
    callStub<ListAvoidOverdraftAgreementsResponse>('listAvoidOverdraftAgreementsResponseStub')
      .reverseSweeps ?? [];
  return keptAgreements;
};

const change = (
  update: (agreements: readonly SweepAgreement[], holder: string) => readonly SweepAgreement[],
) => {
  keptAgreements = getAgreements().map((sweep) => ({
    ...sweep,
    sweepAgreements: update(sweep.sweepAgreements, sweep.agreement),
  }));
};

const refer = (accountCombinedKey: string) => referToAccount(findMockAccount(accountCombinedKey));

const readKey = (request: MockRequest) =>
  readFromUrl(request, 'EDIT_AVOID_OVERDRAFT_AGREEMENT', '[REVERSE_SWEEP_COMBINED_KEY]');

export const listOverdraftAgreements: MakeReply = () =>
  replyFromRequest(() => ({ reverseSweeps: getAgreements() }));

export const createOverdraftAgreement: MakeReply = () =>
  replyFromRequest(
    ({ protectedAccount, coverageAccounts }: CreateAvoidOverdraftAgreementPayload) => {
      lastKey += 1;
      const created = {
        sweepAgreement: `created-${lastKey}`,
        protectedAccount: refer(protectedAccount),
        coverageAccounts: coverageAccounts.map(refer),
      };
      const owner = findMockAccount(protectedAccount)?.agreementCombinedKey;
      return changeWhenSigned(callStub('createAvoidOverdraftAgreementResponseStub'), () =>
        change((agreements, holder) => (holder === owner ? [...agreements, created] : agreements)),
      );
    },
  );

export const editOverdraftAgreement: MakeReply = () =>
  replyFromRequest(
    (
      { coverageAccounts }: Pick<EditAvoidOverdraftAgreementPayload, 'coverageAccounts'>,
      request,
    ) => {
      const key = readKey(request);
      const edited = { coverageAccounts: coverageAccounts.map(refer) };
      return changeWhenSigned(callStub('editAvoidOverdraftAgreementResponseStub'), () =>
        change((agreements) =>
          agreements.map((agreement) =>
            agreement.sweepAgreement === key ? { ...agreement, ...edited } : agreement,
          ),
        ),
      );
    },
  );

export const deleteOverdraftAgreement: MakeReply = () =>
  replyFromRequest((_, request) => {
    const key = readKey(request);
    return changeWhenSigned(callStub('deleteAvoidOverdraftAgreementResponseStub'), () =>
      change((agreements) => agreements.filter(({ sweepAgreement }) => sweepAgreement !== key)),
    );
  });
