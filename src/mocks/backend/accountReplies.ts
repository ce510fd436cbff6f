import type {
  ChangeNemKontoPayload,
  GetAccountDetailsResponse,
  ListAvailableCoverageAccountsResponse,
  ListCustomerAccountsResponse,
  TarnAccount,
  UpdateAccountNamePayload,
  UpdateAccountSortingPayload,
} from '~/api/types/accounts';
import { findMockAccount } from '~/mocks/stubs/accounts/listAccountsResponse';
import type { updateAccountOrderResponse } from '~/mocks/stubs/accounts/updateAccountOrderResponse';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';
import { callStub, type MakeReply } from './stubReplies';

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
  replyFromRequest((input) => {
    const reply = callStub<ListCustomerAccountsResponse>('listAccountsResponse', input);
    return { ...reply, accountList: reply.accountList.map(withChanges) };
  });

export const listCoverageAccounts: MakeReply = () =>
  replyFromRequest((input, request) => {
    const { accounts } = callStub<ListAvailableCoverageAccountsResponse>(
      'listAvailableCoverageAccountsResponseStub',
      input,
      request,
    );
    return { accounts: accounts.map(withChanges) };
  });

export const getAccountDetails: MakeReply = () =>
  replyFromRequest((input, request) => {
    const { accountDetails } = callStub<GetAccountDetailsResponse>(
      'getAccountDetailsResponseStub',
      input,
      request,
    );
    const nemKontoMark = accountDetails.accountCombinedKey === nemKonto;
    return { accountDetails: { ...withChanges(accountDetails), nemKontoMark } };
  });

export const changeNemKonto: MakeReply = () =>
  replyFromRequest((input: ChangeNemKontoPayload) =>
    changeWhenSigned(callStub('changeNemKontoResponseStub', input), () => {
      nemKonto = input.accountCombinedKey;
    }),
  );

export const updateAccountName: MakeReply = () =>
  replyFromRequest(({ accountCombinedKey, newAccountName }: UpdateAccountNamePayload) => {
    // Without a name of the customer's, an account has the bank's.
    const accountName = newAccountName || findMockAccount(accountCombinedKey)?.accountName;
    changeAccount(accountCombinedKey, { accountName });
    return callStub('updateAccountNameResponseStub');
  });

export const updateAccountOrder: MakeReply = (delay) =>
  replyFromRequest((input: UpdateAccountSortingPayload) => {
    const reply = callStub<ReturnType<typeof updateAccountOrderResponse>>(
      'updateAccountOrderResponse',
      input,
    );
    for (const { accountCombinedKey, sortKey } of reply.accounts) {
      changeAccount(accountCombinedKey, { sortingKey: sortKey });
    }
    return reply;
  }, delay);
