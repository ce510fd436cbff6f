import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  type CustodySecurity,
  type TradeInformation,
  TradeInformationPermission,
} from '~/api/types/custody';
import {
  AdditionalTextCode,
  type InvestmentCalendarEvent,
  type SecurityDetails,
  SecurityOrderType,
  SecurityRiskCode,
  type SecuritySearchResult,
  SecurityType,
} from '~/api/types/securities';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { randomEnumValue } from '~/mocks/stubs/kit/randomEnum';
import { END_OF_2017 } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

const { DKK } = CurrencyCode;

export const investmentCalendarEventStub = stub<InvestmentCalendarEvent>((fake, overrides) => ({
  eventCombinedKey: fake.uuid(),
  beginDateTime: fake.past(3, END_OF_2017).toISOString(),
  securityType: randomEnumValue(SecurityType),
  companyName: fake.words(),
  description: fake.sentence(),
  isin: fake.uuid(),
  ...overrides,
}));

export const securityStub = stub<CustodySecurity>((fake, overrides) => {
  const price = fake.whole(20, 500);
  const quantity = fake.whole(1, 1000);
  const percentage = amount(fake.whole(-10, 10));
  const marketValue = money(price * quantity, DKK);
  return {
    custodyAccountCombinedKey: fake.uuid(),
    isFavourite: false,
    marketValue,
    marketValueInvested: marketValue,
    price: money(price, DKK),
    quantity: amount(quantity, 0),
    securityCombinedKey: fake.uuid(),
    securityName: fake.companyName(),
    type: SecurityType.SHARE,
    securityType: randomEnumValue(SecurityType),
    isin: fake.uuid(),
    delta: { percentage },
    changeToday: { percentage, value: money(fake.whole(), DKK) },
    ...overrides,
  };
});

export const securitySearchResultStub = stub<SecuritySearchResult>((fake, overrides) => {
  const percentage = amount(fake.decimal(-10, 10));
  const price = money(fake.decimal(10, 1000), DKK);
  const volume = amount(fake.decimal(0, 10));
  return {
    securityCombinedKey: fake.uuid(),
    delta: { percentage },
    changeToday: { percentage, value: money(fake.whole(), DKK) },
    isFavourite: false,
    isTradable: true,
    isin: fake.uuid(),
    price,
    securityName: fake.companyName(),
    type: SecurityType.SHARE,
    securityType: randomEnumValue(SecurityType),
    volume,
    ...overrides,
  };
});

export const tradeInformationStub = stub<TradeInformation>((fake, overrides) => ({
  accountName: fake.accountName(),
  accountNumber: String(fake.whole(1_000_000_000, 9_999_999_999)),
  agreementCombinedKey: fake.uuid(),
  custodyAccountCombinedKey: fake.uuid(),
  permissions: [TradeInformationPermission.BUY, TradeInformationPermission.SELL],
  quantity: amount(32, 0),
  securityCombinedKey: fake.uuid(),
  availableBalance: money(fake.whole(0, 9999), DKK),
  marketValue: money(fake.whole(0, 9999), DKK),
  ...overrides,
}));

export const securityDetailsStub = stub<SecurityDetails>((fake, overrides) => {
  const drawLevel = () => ({
    price: money(fake.whole(1, 12_345), DKK),
    quantity: amount(fake.whole(1, 123)),
  });
  return {
    additionalTextCode: AdditionalTextCode.APPROVED_WITH_REGULATION,
    branch: 'Branch',
    currency: DKK,
    changeToday: { percentage: amount(fake.whole(-1, 1), 3), value: money(120, DKK) },
    dividends: [{ amount: amount(120), date: '2020-09-02' }],
    exchangeCountry: 'Denmark',
    isLiquid: true,
    isTradable: true,
    isMiFIDInstrument: true,
    isMiFIDComplexClass: true,
    price: money(130, DKK),
    prices: Array.from({ length: 5 }, () => ({ ask: drawLevel(), bid: drawLevel() })),
    riskCode: SecurityRiskCode.YELLOW,
    securityCombinedKey: 'securityCombinedKey',
    securityName: 'Security name',
    securityType: randomEnumValue(SecurityType),
    commissionNumber: amount(0.75, 4),
    nominal: amount(10),
    nominalAmount: amount(10),
    paymentFrequency: 0,
    priceList: fake.verb(),
    instantOrderData: {
      price: { buy: money(120, DKK), sell: money(150, DKK) },
      tradeAmount: { max: amount(120), min: amount(10) },
    },
    supportedOrderTypes: [
      SecurityOrderType.INSTANT,
      SecurityOrderType.LIMIT_ORDER,
      SecurityOrderType.MARKET,
      SecurityOrderType.ORDER,
    ],
    ...overrides,
  };
});
