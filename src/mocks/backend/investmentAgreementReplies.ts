import type { HistoryPeriod } from '~/api/types/securities';
import {
  getAgreementHistory,
  getAgreementSecurityHistory,
  listAgreementReturns,
  listAgreementSecurities,
  listAgreementTransactions,
  listInvestmentAgreements,
} from '~/mocks/customer/investmentAgreements';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

export const listAgreements: MakeReply = () =>
  replyFromRequest(({ agreements }: { readonly agreements: readonly string[] }) =>
    listInvestmentAgreements(agreements),
  );

export const listSecuritiesOfAgreement: MakeReply = () => replyFromRequest(listAgreementSecurities);

export const listTransactionsOfAgreement: MakeReply = () =>
  replyFromRequest(({ startDateTime = '', endDateTime = '9999' }: Partial<HistoryPeriod> = {}) =>
    listAgreementTransactions().filter(
      ({ tradeDate }) => tradeDate >= startDateTime && tradeDate <= endDateTime,
    ),
  );

export const listReturnsOfAgreement: MakeReply = () => replyFromRequest(listAgreementReturns);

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
