import type {
  CreateAvoidOverdraftAgreementPayload,
  EditAvoidOverdraftAgreementPayload,
  ListAvoidOverdraftAgreementsPayload,
  SweepAgreement,
} from '~/api/types/accounts';
import {
  createAvoidOverdraftAgreementResponseStub,
  deleteAvoidOverdraftAgreementResponseStub,
  editAvoidOverdraftAgreementResponseStub,
  listAvoidOverdraftAgreementsResponseStub,
  referToAccount,
} from '~/mocks/stubs/accounts/avoidOverdraft';
import { findMockAccount } from '~/mocks/stubs/accounts/listAccountsResponse';
import { withChanges } from './accountReplies';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

let keptAgreements: readonly SweepAgreement[] | undefined;
let lastKey = 0;

const getAgreements = () => {
  keptAgreements ??=
    listAvoidOverdraftAgreementsResponseStub().reverseSweeps?.flatMap(
      ({ sweepAgreements }) => sweepAgreements,
    ) ?? [];
  return keptAgreements;
};

const change = (update: (agreements: readonly SweepAgreement[]) => readonly SweepAgreement[]) => {
  keptAgreements = update(getAgreements());
};

const refer = (accountCombinedKey: string) => {
  const account = findMockAccount(accountCombinedKey);
  return referToAccount(account && withChanges(account));
};

/** With the names that the accounts have now. */
const describe = (agreement: SweepAgreement): SweepAgreement => ({
  ...agreement,
  protectedAccount: refer(agreement.protectedAccount.account),
  coverageAccounts: agreement.coverageAccounts.map(({ account }) => refer(account)),
});

const getHolder = ({ protectedAccount }: SweepAgreement) =>
  findMockAccount(protectedAccount.account)?.agreementCombinedKey;

const readKey = (request: MockRequest) =>
  readFromUrl(request, 'EDIT_AVOID_OVERDRAFT_AGREEMENT', '[REVERSE_SWEEP_COMBINED_KEY]');

export const listOverdraftAgreements: MakeReply = () =>
  replyFromRequest(({ agreements }: ListAvoidOverdraftAgreementsPayload) => ({
    reverseSweeps: agreements
      .map((agreement) => ({
        agreement,
        sweepAgreements: getAgreements()
          .filter((sweepAgreement) => getHolder(sweepAgreement) === agreement)
          .map(describe),
      }))
      .filter(({ sweepAgreements }) => sweepAgreements.length > 0),
  }));

export const createOverdraftAgreement: MakeReply = () =>
  replyFromRequest(
    ({ protectedAccount, coverageAccounts }: CreateAvoidOverdraftAgreementPayload) => {
      lastKey += 1;
      const created = {
        sweepAgreement: `created-${lastKey}`,
        protectedAccount: refer(protectedAccount),
        coverageAccounts: coverageAccounts.map(refer),
      };
      return changeWhenSigned(createAvoidOverdraftAgreementResponseStub(), () =>
        change((agreements) => [...agreements, created]),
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
      return changeWhenSigned(editAvoidOverdraftAgreementResponseStub(), () =>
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
    return changeWhenSigned(deleteAvoidOverdraftAgreementResponseStub(), () =>
      change((agreements) => agreements.filter(({ sweepAgreement }) => sweepAgreement !== key)),
    );
  });
