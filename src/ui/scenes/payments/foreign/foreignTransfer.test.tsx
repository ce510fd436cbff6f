import { screen, waitFor } from '@testing-library/react';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import {
  approve,
  done,
  openPayment,
  press,
  refuse,
} from '~/ui/scenes/payments/testing/openPayment';

afterEach(() => jest.restoreAllMocks());

test('money goes abroad once the bank knows whom to', async () => {
  const requests = await openPayment({
    payload: {
      type: PaymentTransferType.FOREIGN,
      requestInitialPanelIndex: 4,
      values: {
        amount: 150,
        currencyCode: 'EUR',
        accountFrom: '1',
        transferDate: '2099-01-05',
        costType: 'SenderPays',
        recipient_accountNumber: 'DE12210000000012345678',
        recipient_bank_bicSwift: 'KIELDEHH',
        recipient_name: 'Hafen Keramik GmbH',
        recipient_address: ['Hafenstraße 12'],
        recipient_countryCode: 'DE',
        messageToPayee: 'Rechnung 2207',
      },
    },
    replies: [refuse('KSOB155E'), done],
    answer: 'Fortsæt',
  });
  await screen.findByText('Hafen Keramik GmbH');
  await press('Næste');
  await approve();

  await waitFor(() => expect(requests).toHaveLength(2));
  expect(requests).toMatchObject([
    { action: 'POST', acceptDuplicate: false },
    {
      action: 'POST',
      acceptDuplicate: true,
      foreignTransfer: {
        amount: 150,
        currencyCode: 'EUR',
        costType: 'SenderPays',
        messageToPayee: 'Rechnung 2207',
        recipient: { name: 'Hafen Keramik GmbH', bank: { bicSwift: null } },
      },
    },
  ]);
});
