import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  CustodyAccountTypeId,
  type TradeInformation,
  TradeInformationPermission,
} from '~/api/types/custody';
import { type SecuritySearchResult, SecurityType } from '~/api/types/securities';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import type { SecurityTradeInfo } from '~/ui/scenes/trading/funds/fundTradeRules';

const { SEK } = CurrencyCode;
const percentage = amount(1);

const createFund = (
  securityCombinedKey: string,
  securityName: string,
  isin: string,
  price: number,
): SecuritySearchResult => ({
  ...{ securityCombinedKey, securityName, isin, price: money(price, SEK) },
  ...{ securityType: SecurityType.FUND, type: SecurityType.FUND },
  isFavourite: false,
  isTradable: true,
  changeToday: { percentage },
  delta: { percentage },
});

export const fundSamples = [
  createFund(
    'securityCombinedKey',
    'Havtorn Fonder AB (2031) R Ä N T E F O N D   S V E R I G E',
    'SE0090031012',
    20,
  ),
  createFund('securityCombinedKey2', 'Klint Bank Global', 'SE00005325325', 301),
  createFund('securityCombinedKey4', 'Birkelund Sverige Index A', 'SE00005325as325', 4993.32),
  createFund(
    'securityCombinedKey5',
    'Karin Birkelund IF Stenvang Norden',
    'SE00005325asaa325',
    303.12,
  ),
  createFund('securityCombinedKey3', 'Klint Bank Pension 2045', 'SE00005asfaf2', 123.12),
];

const PIECES_HELD = 250;

const createTradeInformation = (
  { securityCombinedKey, price }: SecuritySearchResult,
  custodyAccountCombinedKey: string,
  agreementCombinedKey: string,
  accountNumber: string,
  balance: number,
  isFundAccount = false,
): TradeInformation => ({
  ...{ securityCombinedKey, custodyAccountCombinedKey, agreementCombinedKey, accountNumber },
  accountTypeId: isFundAccount ? CustodyAccountTypeId.FUND : CustodyAccountTypeId.IP,
  accountName: isFundAccount ? 'Fondkonto' : 'Individuellt pensionssparande',
  permissions: [TradeInformationPermission.BUY, TradeInformationPermission.SELL],
  availableBalance: money(balance, SEK),
  quantity: amount(PIECES_HELD),
  marketValue: money(PIECES_HELD * (price?.amount?.decimalValue ?? 0), SEK),
});

/** Every custody account holds some of each fund. */
export const getSecurityTradeInfoStub = (): SecurityTradeInfo =>
  Object.fromEntries(
    fundSamples.map((fund) => [
      fund.securityCombinedKey,
      [
        createTradeInformation(fund, 'custody-a', 'agreement-x', '310472', 0, true),
        createTradeInformation(fund, 'custody-b', 'agreement-x', '310489', 0.04),
        createTradeInformation(fund, 'custody-c', 'agreement-y', '522316', 425_890.69),
      ],
    ]),
  );
