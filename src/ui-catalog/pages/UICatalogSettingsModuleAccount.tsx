/*
 * Shows SettingsModuleAccount with six stub accounts spread over three agreements, two of the
 * accounts being passed as the current dashboard selection. The accounts are built once at module
 * load, with one faker instance handed to each stub, so re-renders keep the same objects. The page
 * keeps no selection state of its own.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SettingsModuleAccount } from '~/ui/scenes/home/account-settings/SettingsModuleAccount';
import { accountBalance } from '~/ui-catalog/kit/accountBalance';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';

const fakeData = createFakerInstance();

/**
 * Entries vary in agreement, balance, currency, favourite mark and permissions. The map adds
 * sortingKey from the position, so the first account gets 1 and the last gets 6; it is spread last
 * and would win over a sortingKey set in an entry.
 */
const accounts = [
  {
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
    accountBalance: accountBalance(4560, 1_231_233),
  },
  {
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
    accountBalance: accountBalance(1243, 2342),
  },
  {
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
    accountBalance: accountBalance(0, 120_000, CurrencyCode.NOK),
  },
  {
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
    accountBalance: accountBalance(1233, 1254),
  },
  {
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
    accountBalance: accountBalance(32, 1254),
    favoriteMark: false,
    accountPermissions: {
      creditAllowed: false,
      debitAllowed: true,
      overdraftAllowed: false,
      requestAllowed: true,
    },
  },
  {
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
    accountBalance: accountBalance(43_234, 43_234),
    favoriteMark: false,
  },
].map((account, index) => accountStub({ ...account, sortingKey: index + 1 }, fakeData));

/**
 * The slice reuses the first two account objects, both under PRIVATE_A, so the dashboard accounts
 * are also members of the available list.
 */
export const UICatalogSettingsModuleAccount = () => (
  <SceneBackground navHeaderTop>
    <SettingsModuleAccount
      availableAccounts={accounts}
      currentDashboardAccounts={accounts.slice(0, 2)}
      onAccountSelectionChange={doNothing}
    />
  </SceneBackground>
);
