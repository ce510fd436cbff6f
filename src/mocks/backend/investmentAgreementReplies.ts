/*
 * Answers requests about the customer's investment agreements: lists, details, returns, values
 * over time and whether news is wanted. The figures come from the customer's demo data, and the
 * agreement or security is taken from the address of the request where the body doesn't name it.
 * The subscriptions are the one thing that can be changed here, in a set that the listing reads
 * and the two subscription replies alter through changeWhenSigned.
 */
import type { HistoryPeriod } from '~/api/types/securities';
import { BundleAuthorizationPermission } from '~/api/types/signing';
import {
  getAgreementHistory,
  getAgreementSecurityHistory,
  getInvestmentAgreement,
  listAgreementReturns,
  listAgreementSecurities,
  listAgreementTransactions,
  listInvestmentAgreements,
} from '~/mocks/customer/investmentAgreements';
import { keep } from '~/mocks/customer/keep';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

export const listAgreements: MakeReply = () =>
  replyFromRequest(({ agreements }: { readonly agreements: readonly string[] }) =>
    listInvestmentAgreements(agreements),
  );

export const listSecuritiesOfAgreement: MakeReply = () => replyFromRequest(listAgreementSecurities);

/**
 * Both bounds are inclusive and compared as text, which follows time only if dates are written
 * year first and in the same form. The default end sorts after a date such as 2024-05-01, and a
 * request without a body is read as one without bounds.
 */
export const listTransactionsOfAgreement: MakeReply = () =>
  replyFromRequest(({ startDateTime = '', endDateTime = '9999' }: Partial<HistoryPeriod> = {}) =>
    listAgreementTransactions().filter(
      ({ tradeDate }) => tradeDate >= startDateTime && tradeDate <= endDateTime,
    ),
  );

export const listReturnsOfAgreement: MakeReply = () => replyFromRequest(listAgreementReturns);

/**
 * The body has only the period, which is sent back with the data; the agreement's id has to be
 * read from the address.
 */
export const getValueOfAgreement: MakeReply = () =>
  replyFromRequest(({ startDateTime, endDateTime }: HistoryPeriod, request) => ({
    ...{ startDateTime, endDateTime },
    investmentAgreementId: readFromUrl(
      request,
      'GET_INVESTMENT_AGREEMENT_VALUE_OVER_TIME',
      '[INVESTMENT_AGREEMENT_ID]',
    ),
    data: getAgreementHistory({ startDateTime, endDateTime }),
  }));

export const getValueOfAgreementSecurity: MakeReply = () =>
  replyFromRequest(({ startDateTime, endDateTime }: HistoryPeriod, request) => {
    const securityId = readFromUrl(
      request,
      'GET_INVESTMENT_AGREEMENT_SECURITY_VALUE_OVER_TIME',
      '[INVESTMENT_AGREEMENT_SECURITY_ID]',
    );
    const data = getAgreementSecurityHistory(securityId, { startDateTime, endDateTime });
    return { startDateTime, endDateTime, securityId, data };
  });

export const getDetailsOfAgreement: MakeReply = () =>
  replyFromRequest((_, request) =>
    getInvestmentAgreement(
      readFromUrl(request, 'GET_INVESTMENT_AGREEMENT_DETAILS', '[INVESTMENT_AGREEMENT_ID]'),
    ),
  );

/** About which of their agreements the customer is told the news. */
const getSubscribed = keep(() => new Set<string>());

/**
 * There is one answer for each key asked about, in the same order, and a key that was never
 * subscribed is simply not enabled.
 */
export const listAgreementSubscriptions: MakeReply = () =>
  replyFromRequest(
    ({ agreementCombinedKeys }: { readonly agreementCombinedKeys: readonly string[] }) =>
      agreementCombinedKeys.map((agreementCombinedKey) => ({
        agreementCombinedKey,
        enabled: getSubscribed().has(agreementCombinedKey),
      })),
  );

/**
 * Makes the reply for either direction, which differ in the permission to sign and in what is done
 * to the set. The set is fetched inside the callback, so it is the one in use when the change is
 * carried out. Subscribing twice or leaving without a subscription changes nothing in a Set.
 */
const changeSubscription =
  (
    permission: BundleAuthorizationPermission,
    change: (subscribed: Set<string>, agreement: string) => void,
  ): MakeReply =>
  () =>
    replyFromRequest(({ agreementCombinedKey }: { readonly agreementCombinedKey: string }) =>
      changeWhenSigned(
        signingBundleOperationStub({ agreement: agreementCombinedKey, permissions: [permission] }),
        () => change(getSubscribed(), agreementCombinedKey),
      ),
    );

export const subscribeToAgreement = changeSubscription(
  BundleAuthorizationPermission.APPROVE,
  (subscribed, agreement) => subscribed.add(agreement),
);

export const unsubscribeFromAgreement = changeSubscription(
  BundleAuthorizationPermission.DELETE,
  (subscribed, agreement) => subscribed.delete(agreement),
);
