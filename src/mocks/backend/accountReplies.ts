/*
 * Answers the account requests of the mock back end from the demo customer's accounts. Every
 * export makes a handler for replyFromRequest, which takes its input from the body or, where the
 * account is named in the address, from the URL. Changes are written into the account objects that
 * the reading handlers draw on, so a new name, mark or order shows up in later replies. Choosing a
 * NemKonto and opening an account are handed on as callbacks instead of being done at once.
 */
import type {
  ChangeNemKontoPayload,
  CreateAccountPayload,
  GetAccountDetailsResponse,
  ListAvailableCoverageAccountsResponse,
  ListCustomerAccountsPayload,
  ListCustomerAccountsResponse,
  UpdateAccountFavoriteMarkPayload,
  UpdateAccountNamePayload,
  UpdateAccountSortingPayload,
} from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import {
  findAccount,
  getAccount,
  getAccounts,
  getAccountsOf,
  openAccount,
} from '~/mocks/customer/accounts';
import { toIban } from '~/mocks/customer/bankNumbers';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { getDemoCountry } from '~/mocks/customer/demoCountry';
import { describeInterest } from '~/mocks/customer/interest';
import { keep } from '~/mocks/customer/keep';
import { sendPaper } from '~/mocks/customer/papers/papers';
import { getPaperTexts } from '~/mocks/customer/papers/paperTexts';
import {
  changeNemKontoResponseStub,
  createAccountResponseStub,
  updateAccountFavoriteMarkResponseStub,
  updateAccountNameResponseStub,
} from '~/mocks/stubs/accounts/accountChanges';
import { updateAccountOrderResponse } from '~/mocks/stubs/accounts/updateAccountOrderResponse';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

/**
 * The default covers a request without a body, which lists all accounts. With a
 * selfServiceAgreement, the list is limited to the accounts of that agreement.
 */
export const listAccounts: MakeReply = () =>
  replyFromRequest(
    ({ selfServiceAgreement }: ListCustomerAccountsPayload = {}): ListCustomerAccountsResponse => ({
      accountList: selfServiceAgreement
        ? getAccountsOf(selfServiceAgreement.agreementCombinedKey)
        : getAccounts(),
      otherAccountList: [],
    }),
  );

/** The other accounts of the same holder that money can be taken from. */
export const listCoverageAccounts: MakeReply = () =>
  replyFromRequest((_, request): ListAvailableCoverageAccountsResponse => {
    // An account that isn't found leads to an empty list below.
    const covered = findAccount(
      readFromUrl(request, 'LIST_AVAILABLE_COVERAGE_ACCOUNTS', '[ACCOUNT_COMBINED_KEY]'),
    );
    const accounts = covered ? getAccountsOf(covered.agreementCombinedKey) : [];
    // The covered account is excluded by object identity, so this relies on findAccount and
    // getAccountsOf handing out the same objects. An account without permissions counts as one
    // that can't be debited.
    return {
      accounts: accounts.filter(
        (account) => account !== covered && account.accountPermissions?.debitAllowed,
      ),
    };
  });

/**
 * Typed as plain strings so that includes accepts any country, not only these two.
 */
const countriesWithNemKonto: readonly string[] = [Country.DK, Country.FO];

/** The account for payments from the public sector. */
const getNemKonto = keep((): { accountCombinedKey?: string } =>
  countriesWithNemKonto.includes(getDemoCountry())
    ? { accountCombinedKey: DemoAccount.SALARY }
    : {},
);

export const getAccountDetails: MakeReply = () =>
  replyFromRequest((_, request): GetAccountDetailsResponse => {
    const account = getAccount(
      readFromUrl(request, 'GET_ACCOUNT_DETAILS', '[ACCOUNT_COMBINED_KEY]'),
    );
    const { accountCombinedKey, accountNumber, clearingNumber } = account;
    // The order of the spreads matters: what describeInterest returns replaces fields of the same
    // name in the account. In a country without a NemKonto the kept key is undefined, which equals
    // no account's key, so nemKontoMark is false for each of them.
    return {
      accountDetails: {
        ...account,
        ...describeInterest(account),
        ibanAccountNumber: toIban(getDemoCountry(), clearingNumber, accountNumber),
        regNr: clearingNumber,
        nemKontoMark: accountCombinedKey === getNemKonto().accountCombinedKey,
      },
    };
  });

export const changeNemKonto: MakeReply = () =>
  replyFromRequest((input: ChangeNemKontoPayload) =>
    changeWhenSigned(changeNemKontoResponseStub(input), () => {
      // Writes to the kept object that getAccountDetails compares with. As it holds a single key,
      // the new account gains the mark and the former one loses it in the same step. Being in a
      // callback, the write happens when changeWhenSigned runs it.
      getNemKonto().accountCombinedKey = input.accountCombinedKey;
    }),
  );

export const updateAccountName: MakeReply = () =>
  replyFromRequest(({ accountCombinedKey, newAccountName }: UpdateAccountNamePayload) => {
    // The account is changed in place, not copied, which is what makes the new name visible in
    // other replies.
    const account = getAccount(accountCombinedKey);
    // Without a name of the customer's, an account has the bank's.
    account.accountName = newAccountName || (account.productName ?? '');
    return updateAccountNameResponseStub();
  });

export const updateAccountFavorite: MakeReply = () =>
  replyFromRequest(({ accountCombinedKey, newFavoriteMark }: UpdateAccountFavoriteMarkPayload) => {
    getAccount(accountCombinedKey).favoriteMark = newFavoriteMark;
    return updateAccountFavoriteMarkResponseStub();
  });

/**
 * Unlike the other handlers here, this one passes on the delay it is given.
 */
export const updateAccountOrder: MakeReply = (delay) =>
  replyFromRequest((input: UpdateAccountSortingPayload) => {
    // The sort keys are stored from the reply, not from the request, so the order kept here is the
    // one the app was told.
    const reply = updateAccountOrderResponse(input);
    for (const { accountCombinedKey, sortKey } of reply.accounts) {
      getAccount(accountCombinedKey).sortingKey = sortKey;
    }
    return reply;
  }, delay);

export const createAccount: MakeReply = () =>
  replyFromRequest((order: CreateAccountPayload) => {
    // The account is opened by the callback, when sendPaper calls it. The reply is made apart from
    // that and doesn't depend on the new account.
    sendPaper(getPaperTexts().accountAgreement, () => openAccount(order));
    return createAccountResponseStub();
  });
