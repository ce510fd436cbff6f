import { screen, waitFor } from '@testing-library/react';
import { DemoAccount } from '~/mocks/customer/DemoCustomer';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { PaymentDomesticTransferType } from '../shared/PaymentDomesticTransferType';
import { PaymentPayloadType } from '../shared/PaymentPayloadType';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import { approve, openPayment } from '../testing/openPayment';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['Danish', dataContextMockDK],
  ['Swedish', dataContextMockSE],
])(
  'a %s transfer to come can be changed, and keeps its receiver, whose account the bank doesn’t tell',
  async (_, dataContext) => {
    const requests = await openPayment({
      dataContext,
      answer: 'Godkend',
      payload: {
        type: PaymentTransferType.DOMESTIC,
        domesticTransferType: PaymentDomesticTransferType.EXTERNAL_ACCOUNT,
        payloadType: PaymentPayloadType.EDIT_FUTURE,
        futurePaymentCombinedKey: '7',
        values: {
          amount: 100,
          accountFrom: DemoAccount.SALARY,
          accountNumber: '42',
          clearingNumber: undefined,
          transferDate: '2100-01-04',
          transactionNoteSender: 'Rent',
        },
      },
    });
    const handle = screen.getByTestId('swipeToApproveHandle');
    await waitFor(() => expect(handle.closest('[aria-hidden="true"]')).toBeNull());
    await approve();
    await waitFor(() => expect(requests).toHaveLength(1));
    expect(requests[0]).toMatchObject({ futurePaymentCombinedKey: '7', amount: 100 });
    expect(requests[0]).not.toHaveProperty('creditAccount');
  },
);
