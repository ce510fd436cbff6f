import type {
  CustodyAccountDepositPayload,
  CustodyAccountWithdrawalPayload,
  InvestmentTotals,
  TradeInformation,
  TradeInformationPayload,
} from '~/api/types/custody';
import { TradeInformationPermission } from '~/api/types/custody';
import {
  describeCustody,
  getCustody,
  getMarketValue,
  listCustodies,
  listHoldings,
} from '~/mocks/customer/custodies';
import { depositMoney } from '~/mocks/customer/custodyPayments';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { getHolderName } from '~/mocks/customer/holders';
import { getLatestPrices, getSecurity } from '~/mocks/customer/securities';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import type { EndpointKey } from './tarnTestEndpoints';

type Agreements = { readonly agreements: readonly string[] };

const readCustody = (request: MockRequest, key: EndpointKey) =>
  getCustody(readFromUrl(request, key, '[CUSTODY_ACCOUNT_COMBINED_KEY]'));

export const listCustodyAccounts: MakeReply = () =>
  replyFromRequest(({ agreements }: Agreements) => listCustodies(agreements).map(describeCustody));

export const getCustodyAccountDetails: MakeReply = () =>
  replyFromRequest((_, request) =>
    describeCustody(readCustody(request, 'GET_CUSTODY_ACCOUNT_DETAILS')),
  );

export const listCustodySecurities: MakeReply = () =>
  replyFromRequest((_, request) => listHoldings(readCustody(request, 'LIST_SECURITIES')));

const sumUp = (agreements: readonly string[]) => {
  const value = listCustodies(agreements).reduce(
    (sum, custody) => sum + getMarketValue(custody),
    0,
  );
  return value > 0 ? [money(Math.round(value * 100) / 100, getDemoCustomer().currency)] : [];
};

export const listInvestmentTotals: MakeReply = () =>
  replyFromRequest(
    ({
      agreementCombinedKeys,
    }: {
      readonly agreementCombinedKeys: readonly string[];
    }): InvestmentTotals => ({
      summary: { marketValues: sumUp(agreementCombinedKeys) },
      summaryByPrimaryOwner: agreementCombinedKeys.map((agreement) => ({
        primaryOwnerIdentifier: agreement,
        primaryOwnerName: getHolderName(agreement),
        marketValues: sumUp([agreement]),
      })),
    }),
  );

/** Any custody account can buy; those that hold the security can sell. */
export const getTradeInformation: MakeReply = () =>
  replyFromRequest(({ agreements, securityCombinedKey }: TradeInformationPayload) => {
    const security = getSecurity(securityCombinedKey);
    return listCustodies(agreements).map((custody): TradeInformation => {
      const quantity = custody.holdings.get(securityCombinedKey) ?? 0;
      const { BUY, SELL } = TradeInformationPermission;
      return {
        ...{ securityCombinedKey, quantity: amount(quantity, Number.isInteger(quantity) ? 0 : 2) },
        custodyAccountCombinedKey: custody.custodyAccountCombinedKey,
        agreementCombinedKey: custody.agreementCombinedKey,
        accountName: custody.accountName,
        accountNumber: custody.accountNumber,
        accountTypeId: custody.accountTypeId,
        permissions: quantity > 0 ? [BUY, SELL] : [BUY],
        availableBalance: money(custody.cash, getDemoCustomer().currency),
        marketValue: money(
          Math.round(quantity * getLatestPrices(security).price * 100) / 100,
          security.currency,
        ),
      };
    });
  });

export const depositToCustody: MakeReply = () =>
  replyFromRequest(
    ({ amount: value, fromAccountCombinedKey }: CustodyAccountDepositPayload, request) =>
      depositMoney(readCustody(request, 'CUSTODY_ACCOUNT_DEPOSIT'), fromAccountCombinedKey, value),
  );

export const withdrawFromCustody: MakeReply = () =>
  replyFromRequest(
    ({ amount: value, toAccountCombinedKey }: CustodyAccountWithdrawalPayload, request) =>
      depositMoney(
        readCustody(request, 'CUSTODY_ACCOUNT_WITHDRAWAL'),
        toAccountCombinedKey,
        -value,
      ),
  );
