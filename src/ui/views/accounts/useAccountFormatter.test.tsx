/*
 * Checks the formatting hook for Tarn accounts by rendering it over a Redux store whose data
 * context bears a chosen country and chosen labels. One helper builds the store and the account
 * and returns the hook's result. The tables vary country, product type and missing data to pin
 * down the order of the balances, their labels and what is left when something is absent.
 */
import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { AccountBalance, TarnAccount } from '~/api/types/accounts';
import { Country } from '~/api/types/Country';
import { ProductType } from '~/api/types/enums';
import { getDecimalDescription } from '~/api/types/getDecimalDescription';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { GeneralLabels } from '~/content/dataContext/GeneralLabels';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { useAccountFormatterTarn } from './useAccountFormatter';

const labels = { balanceLabel: 'Booked', balanceDisposableLabel: 'To spend' } as GeneralLabels;

/**
 * The booked balance is fixed at -100 and the currency at EUR. `missing` overrides single fields
 * of the balance, even with undefined, and null takes away the whole balance.
 */
const format = (
  countryCode: Country,
  productType: ProductType,
  disposable: number,
  missing?: Partial<AccountBalance> | null,
  general = labels,
) => {
  const { store } = createTestStore();
  const context = createTestDataContext({ labels: { general, errors: [] } });
  // The language tag stays Danish for each country, so differences between the cases don't come
  // from number formats.
  const locale = { ...context.locale, countryCode, languageTag: Locale.DA_DK };
  // Has to come before rendering, because the result is read at once.
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess({ ...context, locale }));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const account = {
    accountNumber: '1234567',
    accountClearingNumber: '9876',
    productType,
    accountBalance: missing !== null && {
      balance: getDecimalDescription(-100, 2),
      balanceDisposable: getDecimalDescription(disposable, 2),
      currencyCode: 'EUR',
      ...missing,
    },
  } as TarnAccount;
  return renderHook(() => useAccountFormatterTarn(account, true), { wrapper }).result.current;
};

// In Norway the 50,00 to spend on a DPAR account comes first, but the Norwegian loan has its
// booked balance first, as in the other countries here.
test.each([
  [Country.DK, ProductType.DPAR, 50, '-100,00 EUR', 'To spend 50,00'],
  [Country.FO, ProductType.LOAN, 0, '-100,00 EUR', 'To spend 0,00'],
  [Country.NO, ProductType.DPAR, 50, '50,00 EUR', 'Booked -100,00'],
  [Country.NO, ProductType.LOAN, 0, '-100,00 EUR', 'To spend 0,00'],
  [Country.SE, ProductType.LOAN, 25, '-100,00 EUR', 'To spend 25,00'],
])(
  'in %s the balances of a %s with %d to spend are %s and %s',
  (country, type, disposable, ...balances) => {
    const formatted = format(country, type, disposable);
    expect([formatted.primaryBalanceFormatted, formatted.secondaryBalanceFormatted]).toEqual(
      balances,
    );
    expect(formatted.showSecondaryBalance).toBe(true);
  },
);

test('balances that are the same are shown once', () => {
  // Both balances are -100 here.
  expect(format(Country.DK, ProductType.DPAR, -100).showSecondaryBalance).toBe(false);
});

// A missing first balance gives an empty text without a stray currency code, and a missing second
// one gives undefined. The balance that is left keeps its place: in Norway "Booked -100,00" stays
// second though nothing comes first.
test.each([
  [Country.DK, { balanceDisposable: undefined }, '-100,00 EUR', undefined],
  [Country.DK, { balance: undefined }, '', 'To spend 50,00'],
  [Country.NO, { balanceDisposable: undefined }, '', 'Booked -100,00'],
  [Country.SE, null, '', undefined],
])('in %s an account with %j shows what the bank can tell', (country, missing, ...balances) => {
  const formatted = format(country, ProductType.DPAR, 50, missing);
  expect([formatted.primaryBalanceFormatted, formatted.secondaryBalanceFormatted]).toEqual(
    balances,
  );
});

test.each([
  [Country.DK, '50,00'],
  [Country.NO, '-100,00'],
])('in %s a balance for which the bank has no text is %s', (country, balance) => {
  // With no labels the text is the bare amount, without a leading space.
  const formatted = format(country, ProductType.DPAR, 50, {}, {} as GeneralLabels);
  expect(formatted.secondaryBalanceFormatted).toBe(balance);
});
