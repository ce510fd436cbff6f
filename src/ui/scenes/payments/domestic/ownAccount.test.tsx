import { screen, waitFor, within } from '@testing-library/react';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { findSeen } from '~/app/testing/findSeen';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { PaymentDomesticTransferType } from '../shared/PaymentDomesticTransferType';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import { approve, chooseAccount, openPayment, press } from '../testing/openPayment';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['Danish', dataContextMockDK, PaymentTransferType.DOMESTIC],
  ['Norwegian', dataContextMockNO, PaymentTransferType.INTERNAL_NO],
])(
  'a saved %s express payment that goes to an own account instead is no express payment',
  async (_, dataContext, type) => {
    const requests = await openPayment({
      dataContext,
      payload: {
        type,
        domesticTransferType: PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
        values: {
          amount: 10,
          accountFrom: '1',
          accountNumber: '42',
          clearingNumber: '6690',
          moneyTransferPaymentSpeed: MoneyTransferPaymentSpeedType.EXPRESS,
          transactionNoteSender: 'Rent',
        },
      },
    });
    await chooseAccount('AccountTo-accountListTarnOption-1');
    await approve();
    await waitFor(() => expect(requests).toHaveLength(1));
    expect(requests[0]).toMatchObject({
      paymentSpeedOptions: MoneyTransferPaymentSpeedType.NORMAL,
    });
  },
);

test('whoever wants to pay while no account can be read is told so', async () => {
  await openPayment({
    prepareOtherReplies: (bank) => bank.onPost(tarnTestEndpoints.ACCOUNTS).reply(503),
  });
  for (const key of ['4', '2', 'Næste']) {
    await press(key);
  }
  await findSeen('Fejl');
});

test('the account that pays is shown also when it can’t be chosen any more', async () => {
  await openPayment({
    payload: {
      type: PaymentTransferType.DOMESTIC,
      domesticTransferType: PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
      values: {
        amount: 10,
        accountFrom: DemoAccount.LOAN,
        accountNumber: '42',
        clearingNumber: '6690',
      },
    },
  });
  await within(await screen.findByTestId('AccountFrom')).findByText('Billån');
});
