import { fireEvent, screen, waitFor } from '@testing-library/react';
import { templatePathToRegex } from '~/api/client/urls';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { CustodyAccountDepositPayload } from '~/api/types/custody';
import type { SRD2Custody } from '~/api/types/generalMeetings';
import type { InvestmentAgreementReturn } from '~/api/types/investmentAgreements';
import { Locale } from '~/api/types/Locale';
import { SecurityType } from '~/api/types/securities';
import { openMainArea } from '~/app/testing/openMainArea';
import { dateUtc } from '~/base/helpers/dates';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { getFallbackErrorLabels } from '~/core/errors/fallbackErrorLabels';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { describeCustody, getCustody } from '~/mocks/customer/custodies';
import { listInvestmentAgreements } from '~/mocks/customer/investmentAgreements';
import { resetDemo } from '~/mocks/customer/keep';
import { listSecurities } from '~/mocks/customer/securities';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { amount, money } from '~/mocks/stubs/kit/amounts';
import { TimeSpan } from '~/ui/components/charts/TimeSpan';
import { dragApproveHandle } from '~/ui/components/swipe-approve/testing/dragApproveHandle';
import { getInvestmentAgreementReturnOverYearByName } from './agreement/useHoldingData';
import { getSRD2CustodiesWithMeetings } from './general-meetings/srd2Meetings';
import { getHTML, parseFileData } from './saxo/handOver';
import { getTimeSpanStart } from './shared/charts/timeSpans';

afterEach(resetDemo);

test.each([
  [TimeSpan.YEAR_TO_DATE, '2024-01-01T00:00:00.000Z'],
  [TimeSpan.DAY, '2024-03-30T10:00:00.000Z'],
  // February ends early.
  [TimeSpan.MONTH, '2024-02-29T10:00:00.000Z'],
  [TimeSpan.YEARS_5, '2019-03-31T10:00:00.000Z'],
])('a chart of the span %s begins at %s', (timeSpan, start) => {
  expect(getTimeSpanStart(timeSpan, dateUtc('2024-03-31T10:00:00Z')).toISOString()).toBe(start);
});

test('a holding has the return of its name, unless the first of that name is of another kind', () => {
  const fee = { realized: money(1, 'DKK'), unrealized: money(2, 'DKK') };
  const returns = [
    { name: 'Total', fee },
    { name: 'Fund', profit: fee },
    { name: 'Total', profit: fee },
  ] as InvestmentAgreementReturn[];
  expect(getInvestmentAgreementReturnOverYearByName(returns, 'Fund')).toBe(returns[1]);
  expect(getInvestmentAgreementReturnOverYearByName(returns, 'Total')).toBeUndefined();
  expect(getInvestmentAgreementReturnOverYearByName(undefined, 'Fund')).toBeUndefined();
});

test('general meetings of a custody account follow their dates; undated ones stand last', () => {
  const company = (companyName: string, ...dates: (string | undefined)[]) => ({
    companyName,
    meetings: dates.map((date) => ({ date })),
  });
  const custodies = [
    { companies: [company('A', undefined, '2024-05-02'), company('B', '2024-04-01')] },
    { companies: [company('C')] },
  ] as unknown as SRD2Custody[];
  expect(
    getSRD2CustodiesWithMeetings(custodies).map(({ meetings }) => meetings.map(({ date }) => date)),
  ).toEqual([['2024-04-01', '2024-05-02', undefined]]);
});

test('what the bank names can add nothing to the page that hands over to the trading platform', () => {
  const page = getHTML('https://platform.test/"><script>', '"><img>');
  expect(page).not.toContain('<script>');
  expect(page).not.toContain('<img>');
  expect(parseFileData('{"method":"resize"}')).toBeUndefined();
  expect(() => parseFileData('{"method":"saveFile","message":{"data":"x"}}')).toThrow('fileName');
});

const openInvestments = async (options?: Parameters<typeof openMainArea>[0]) => {
  const app = await openMainArea(options);
  await app.send(
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_INVESTMENT_OVERVIEW),
  );
  return app;
};

test('a customer sees what the bank has invested, and how one holding does', async () => {
  const { send } = await openInvestments();
  const [investmentAgreement] = listInvestmentAgreements([MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A]);
  if (!investmentAgreement) {
    throw new Error('The demo has no investment agreement');
  }
  await send(
    AppNavigationActions.navigateRequest(
      SceneProcedures.investmentAgreementScene({ investmentAgreement }),
    ),
  );
  fireEvent.click(await screen.findByRole('button', { name: /Havtorn Globale Aktier/ }));
  expect(await screen.findByText('Afkast i år')).toBeTruthy();
  expect(await screen.findByText('Udbytte')).toBeTruthy();
});

test('whose roles cannot be read is not taken for somebody who does not invest', async () => {
  await openInvestments({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.GET_ROLES).reply(500),
  });
  await screen.findByText('Fejl');
  expect(screen.queryByText('Er investering noget for dig?')).toBeNull();
});

test('an outage of one list is told once, and the bank is not asked again and again', async () => {
  let requests = 0;
  const { actions } = await openInvestments({
    prepareBank: (bank) =>
      bank.onPost(tarnTestEndpoints.LIST_CUSTODY_ACCOUNTS).reply(() => {
        requests += 1;
        return [500, { title: 'Out of order' }];
      }),
  });
  const errors = () => actions.filter(({ type }) => /error/i.test(type));
  await waitFor(() => expect(errors()).toHaveLength(1));
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(errors()).toHaveLength(1);
  expect(requests).toBe(1);
});

test('without market statistics the overview can still be used', async () => {
  const { actions } = await openInvestments({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.LIST_SECURITY_SEARCH_RESULTS).reply(500),
  });
  await screen.findByText(getFallbackErrorLabels(Locale.DA_DK).genericErrorMessage);
  expect(screen.queryByText('Der er ingen data. Vælg et andet marked.')).toBeNull();
  const errors = actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR);
  expect(errors).toMatchObject([{ errorConfig: { suppress: true } }]);
});

test('a search that fails does not say that there is no such security', async () => {
  await openInvestments({
    prepareBank: (bank) => bank.onGet(tarnTestEndpoints.LIST_SECURITY_SEARCH_V2_RESULTS).reply(403),
  });
  fireEvent.change(await screen.findByPlaceholderText('Søg værdipapirer'), {
    target: { value: 'Stenvang' },
  });
  await screen.findByText(getFallbackErrorLabels(Locale.DA_DK).genericErrorMessage);
  expect(screen.queryByText('Ingen resultater')).toBeNull();
});

test('beside the price of today stands the change of today, also after an old search', async () => {
  const { send } = await openInvestments();
  const [{ securityCombinedKey } = {}] = listSecurities();
  await send(
    AppNavigationActions.navigateRequest(
      SceneProcedures.securityDetailsScene({
        securityCombinedKey: securityCombinedKey ?? '',
        deltaPercentage: amount(77.77),
      }),
    ),
  );
  await screen.findByRole('button', { name: 'Køb' });
  expect(screen.queryByText(/77,77/)).toBeNull();
});

test('a price without a change of today does not keep that of an old search', async () => {
  const { send } = await openInvestments({
    prepareBank: (bank) =>
      bank.onGet(templatePathToRegex(tarnTestEndpoints.GET_SECURITY_DETAILS)).reply(200, {
        securityCombinedKey: 'rare',
        securityType: SecurityType.SHARE,
        price: money(4, CurrencyCode.SEK),
      }),
  });
  await send(
    AppNavigationActions.navigateRequest(
      SceneProcedures.securityDetailsScene({
        securityCombinedKey: 'rare',
        latestPrice: money(3, CurrencyCode.SEK),
        deltaPercentage: amount(77.77),
      }),
    ),
  );
  await screen.findByText('4,00 SEK');
  expect(screen.queryByText(/77,77/)).toBeNull();
});

test('a deposit is sent once; refused, it leaves the form as it was', async () => {
  const sent: CustodyAccountDepositPayload[] = [];
  const { send } = await openMainArea({
    dataContext: dataContextMockSE,
    prepareBank: (bank) =>
      bank
        .onPost(templatePathToRegex(tarnTestEndpoints.CUSTODY_ACCOUNT_DEPOSIT))
        .reply(({ data }) => {
          sent.push(JSON.parse(data));
          return [400, { title: 'No' }];
        }),
  });
  await send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.depositWithdrawalScene({
        custodyAccount: describeCustody(getCustody('custody-depot')),
        currencyCode: CurrencyCode.SEK,
      }),
    ),
  );
  fireEvent.click(await screen.findByRole('button', { name: /Välj från-konto/ }));
  fireEvent.click(await screen.findByRole('button', { name: /Lönekonto/ }));
  fireEvent.click(await screen.findByRole('button', { name: /Ange belopp/ }));
  fireEvent.click(await screen.findByTestId('numKeyboard5'));
  fireEvent.click(await screen.findByRole('button', { name: 'Anvend' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Nästa' }));
  dragApproveHandle();
  dragApproveHandle();
  await waitFor(() => expect(sent).toEqual([expect.objectContaining({ amount: 5 })]));
  // It is hidden while a transfer is on its way.
  await screen.findByRole('button', { name: 'Uttag' });
  expect(screen.getByRole('button', { name: /Ange belopp.*5,00/ })).toBeTruthy();
  expect(sent).toHaveLength(1);
});
