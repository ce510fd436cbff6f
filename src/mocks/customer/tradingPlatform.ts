import type {
  SaxoInvestmentAgreement,
  SaxoRiskProfileAccount,
} from '~/api/types/investmentAgreements';
import { MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A } from '~/mocks/stubs/agreements/mockAgreements';
import { money } from '~/mocks/stubs/kit/amounts';
import { getDemoCustomer } from './getDemoCustomer';
import { getHolderName } from './holders';

// A company's investments at the trading platform that the bank works with.

const signOn = {
  ssoUrl: 'https://platform.example.com/sign-on',
  redirectUrl: 'https://platform.example.com/login',
};

const accounts = [
  { accountCombinedKey: 'platform-shares', name: 'Aktier', value: 318_400, cash: 12_250 },
  { accountCombinedKey: 'platform-funds', name: 'Fonde', value: 204_150.5, cash: 3_480 },
] as const;

export const listPlatformAgreements = (
  agreements: readonly string[],
): SaxoInvestmentAgreement[] => {
  const { currency } = getDemoCustomer();
  return agreements.includes(MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A)
    ? [
        {
          ...signOn,
          riskProfileCombinedKey: 'platform-profile',
          riskProfileName: 'Balance',
          agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
          owners: [
            {
              name: getHolderName(MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A),
              equalToUserLoggedOn: false,
            },
            { name: getDemoCustomer().fullName, equalToUserLoggedOn: true },
          ],
          saxoUserId: 'platform-user',
          totalValue: money(
            accounts.reduce((sum, { value, cash }) => sum + value + cash, 0),
            currency,
          ),
        },
      ]
    : [];
};

export const listPlatformAccounts = (): SaxoRiskProfileAccount[] =>
  accounts.map(({ accountCombinedKey, name, value, cash }) => ({
    ...signOn,
    accountCombinedKey,
    accountName: name,
    marketValue: money(value, getDemoCustomer().currency),
    availableBalance: money(cash, getDemoCustomer().currency),
  }));
