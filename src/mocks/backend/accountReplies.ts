import type {
  ChangeNemKontoPayload,
  ListCustomerAccountsPayload,
  TarnAccount,
  UpdateAccountNamePayload,
  UpdateAccountSortingPayload,
} from '~/api/types/accounts';
import {
  changeNemKontoResponseStub,
  updateAccountNameResponseStub,
} from '~/mocks/stubs/accounts/accountChanges';
import { getAccountDetailsResponseStub } from '~/mocks/stubs/accounts/accountDetails';
import { listAvailableCoverageAccountsResponseStub } from '~/mocks/stubs/accounts/avoidOverdraft';
import { findMockAccount, listAccountsResponse } from '~/mocks/stubs/accounts/listAccountsResponse';
import { updateAccountOrderResponse } from '~/mocks/stubs/accounts/updateAccountOrderResponse';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';

/** The account for payments from the public sector. */
let nemKonto: string | undefined;

/** What the customer has changed of their accounts. */
const accountChanges = new Map<string, Partial<TarnAccount>>();

const changeAccount = (key: string, fields: Partial<TarnAccount>) =>
  accountChanges.set(key, { ...accountChanges.get(key), ...fields });

export const withChanges = <Account extends { readonly accountCombinedKey: string }>(
  account: Account,
): Account => ({ ...account, ...accountChanges.get(account.accountCombinedKey) });

export const listAccounts: MakeReply = () =>
  replyFromRequest((input: ListCustomerAccountsPayload) => {
    const reply = listAccountsResponse(input);
    return { ...reply, accountList: reply.accountList.map(withChanges) };
  });

export const listCoverageAccounts: MakeReply = () =>
  replyFromRequest((input, request) => {
    const { accounts } = listAvailableCoverageAccountsResponseStub(input, request);
    return { accounts: accounts.map(withChanges) };
  });

export const getAccountDetails: MakeReply = () =>
  replyFromRequest((input, request) => {
    const { accountDetails } = getAccountDetailsResponseStub(input, request);
    const nemKontoMark = accountDetails.accountCombinedKey === nemKonto;
    return { accountDetails: { ...withChanges(accountDetails), nemKontoMark } };
  });

export const changeNemKonto: MakeReply = () =>
  replyFromRequest((input: ChangeNemKontoPayload) =>
    changeWhenSigned(changeNemKontoResponseStub(input), () => {
      nemKonto = input.accountCombinedKey;
    }),
  );

export const updateAccountName: MakeReply = () =>
  replyFromRequest(({ accountCombinedKey, newAccountName }: UpdateAccountNamePayload) => {
    // Without a name of the customer's, an account has the bank's.
    const accountName = newAccountName || findMockAccount(accountCombinedKey)?.accountName;
    changeAccount(accountCombinedKey, { accountName });
    return updateAccountNameResponseStub();
  });

export const updateAccountOrder: MakeReply = (delay) =>
  replyFromRequest((input: UpdateAccountSortingPayload) => {
    const reply = updateAccountOrderResponse(input);
    for (const { accountCombinedKey, sortKey } of reply.accounts) {
      changeAccount(accountCombinedKey, { sortingKey: sortKey });
    }
    return reply;
  }, delay);
