import type {
  CreateAvoidOverdraftAgreementPayload,
  EditAvoidOverdraftAgreementPayload,
  ListAvoidOverdraftAgreementsPayload,
  ListAvoidOverdraftAgreementsResponse,
  SweepAgreement,
} from '~/api/types/accounts';
import { getAccount } from '~/mocks/customer/accounts';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { keep } from '~/mocks/customer/keep';
import {
  createAvoidOverdraftAgreementResponseStub,
  deleteAvoidOverdraftAgreementResponseStub,
  editAvoidOverdraftAgreementResponseStub,
  referToAccount,
} from '~/mocks/stubs/accounts/avoidOverdraft';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

/** By the keys of the accounts: the first is protected by the others. */
const getAgreements = keep(
  () =>
    new Map<string, CreateAvoidOverdraftAgreementPayload>([
      ['abc1', { protectedAccount: DemoAccount.SALARY, coverageAccounts: [DemoAccount.SAVINGS] }],
      ['abc2', { protectedAccount: DemoAccount.BILLS, coverageAccounts: [DemoAccount.HOLIDAY] }],
      [
        'abc3',
        {
          protectedAccount: DemoAccount.PARTNER_SALARY,
          coverageAccounts: [DemoAccount.PARTNER_SAVINGS],
        },
      ],
    ]),
);

const refer = (accountCombinedKey: string) => referToAccount(getAccount(accountCombinedKey));

const listSweepAgreements = (agreementCombinedKey: string): SweepAgreement[] =>
  [...getAgreements()]
    .filter(
      ([, { protectedAccount }]) =>
        getAccount(protectedAccount).agreementCombinedKey === agreementCombinedKey,
    )
    .map(([sweepAgreement, { protectedAccount, coverageAccounts }]) => ({
      sweepAgreement,
      protectedAccount: refer(protectedAccount),
      coverageAccounts: coverageAccounts.map(refer),
    }));

const readKey = (request: MockRequest) =>
  readFromUrl(request, 'EDIT_AVOID_OVERDRAFT_AGREEMENT', '[REVERSE_SWEEP_COMBINED_KEY]');

export const listOverdraftAgreements: MakeReply = () =>
  replyFromRequest(
    ({
      agreements,
    }: ListAvoidOverdraftAgreementsPayload): ListAvoidOverdraftAgreementsResponse => ({
      reverseSweeps: agreements
        .map((agreement) => ({ agreement, sweepAgreements: listSweepAgreements(agreement) }))
        .filter(({ sweepAgreements }) => sweepAgreements.length > 0),
    }),
  );

export const createOverdraftAgreement: MakeReply = () =>
  replyFromRequest((created: CreateAvoidOverdraftAgreementPayload) =>
    changeWhenSigned(createAvoidOverdraftAgreementResponseStub(), () =>
      getAgreements().set(`created-${Date.now()}`, created),
    ),
  );

export const editOverdraftAgreement: MakeReply = () =>
  replyFromRequest(
    (
      { coverageAccounts }: Pick<EditAvoidOverdraftAgreementPayload, 'coverageAccounts'>,
      request,
    ) => {
      const key = readKey(request);
      return changeWhenSigned(editAvoidOverdraftAgreementResponseStub(), () => {
        const agreement = getAgreements().get(key);
        if (agreement) {
          getAgreements().set(key, { ...agreement, coverageAccounts });
        }
      });
    },
  );

export const deleteOverdraftAgreement: MakeReply = () =>
  replyFromRequest((_, request) => {
    const key = readKey(request);
    return changeWhenSigned(deleteAvoidOverdraftAgreementResponseStub(), () =>
      getAgreements().delete(key),
    );
  });
