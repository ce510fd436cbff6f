import { act, screen, waitFor } from '@testing-library/react';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { FuturePaymentDetailsType, FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { sleep } from '~/base/helpers/sleep';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { money } from '~/mocks/stubs/kit/amounts';
import { OverdraftAgreementSceneMode } from '~/ui/scenes/accounts/overdraft/getAvoidOverdraftAgreementOptions';

afterEach(() => jest.restoreAllMocks());

const { SCHEDULED_PAYMENT } = FuturePaymentDetailsType;
const { MONEY_TRANSFER } = FutureScheduledPaymentDetailsType;

const overdraftAgreement = (accountName: string) => ({
  sweepAgreement: '7',
  protectedAccount: { account: 'protected', accountName },
});

const forms = [
  [
    'a standing order',
    'getRecurringTransferDetails',
    SceneProcedures.recurringTransferCreateScene({ paymentAgreementCombinedKey: '7' }),
    (value: number) => ({ amount: money(value, 'DKK') }),
    dataContextMockDK,
  ],
  [
    'a transfer to come',
    'getFuturePaymentDetails',
    SceneProcedures.editFutureMoneyTransferScene({ futurePaymentCombinedKey: '7' }),
    (value: number) => ({
      paymentType: SCHEDULED_PAYMENT,
      scheduledPaymentDetails: {
        type: MONEY_TRANSFER,
        moneyTransfer: { originalAmount: money(-value, 'DKK'), transferDate: '2100-01-04' },
      },
    }),
    dataContextMockDK,
  ],
  [
    'an order of shares',
    'getSecurityOrderDetails',
    SceneProcedures.securityOrderEdit({ tradeOrderCombinedKey: '7' }),
    (value: number) => ({
      expirationDate: '2100-01-04',
      quantity: { decimalValue: value },
      currency: 'DKK',
    }),
    dataContextMockDK,
  ],
  [
    'an agreement on bills',
    'getPaymentAgreementsDetails',
    SceneProcedures.paymentAgreementAvtaleGiroCreateEditScene({ paymentAgreementCombinedKey: '7' }),
    (value: number) => ({ avtaleGiroAgreementDetails: { amountLimit: value } }),
    dataContextMockNO,
  ],
  [
    'an agreement on Swedish bills',
    'getPaymentAgreementsDetails',
    SceneProcedures.paymentAgreementAutoGiroCreateEditScene({ paymentAgreementCombinedKey: '7' }),
    (value: number) => ({ autoGiroAgreementDetails: { creditorGiroNumber: String(value) } }),
    dataContextMockSE,
  ],
  [
    'an agreement against overdrafts',
    'listAvoidOverdraftAgreements',
    SceneProcedures.overdraftAgreementScene({
      sceneMode: OverdraftAgreementSceneMode.EDIT,
      sweepAgreement: overdraftAgreement('Listed'),
    }),
    (value: number) => ({
      reverseSweeps: [{ agreement: 'a', sweepAgreements: [overdraftAgreement(String(value))] }],
    }),
    dataContextMockDK,
  ],
] as const;

test.each(forms)(
  'the form of %s shows nothing old: it would undo a change of a minute ago',
  async (_, operation, scene, describe, dataContext) => {
    const { send } = await openMainArea({ dataContext });
    const read = jest.spyOn(assertExists(VyxApiProvider.api), operation);
    read.mockResolvedValueOnce(describe(321) as never);
    await send(AppNavigationActions.navigateOverlayRequest(scene));
    await screen.findByText(/321/);
    await send(AppNavigationActions.closeOverlay());
    await waitFor(() => expect(screen.queryByText(/321/)).toBeNull());

    let fail = () => {};
    read.mockReturnValueOnce(
      new Promise((_resolve, reject) => {
        fail = () => reject(new Error('The bank is away'));
      }),
    );
    await send(AppNavigationActions.navigateOverlayRequest(scene));
    await act(() => sleep(100));
    expect(screen.queryByText(/321/)).toBeNull();
    fail();
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(screen.queryByText(/321/)).toBeNull();
  },
);
