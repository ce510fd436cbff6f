import type { SearchReceiversResponse } from '~/api/types/receivers';
import { readReceivers } from './useSearchReceivers';

test('a receiver whose account the bank leaves out is not offered, and all others are', async () => {
  const payable = [
    { id: 1, moneyTransfer: { creditAccount: { number: '42' } } },
    { id: 2, giroPayment: { giroData: { giroNumber: '42' } } },
    { id: 3, foreignTransfer: {} },
  ];
  const content = [
    { id: 4, moneyTransfer: {} },
    { id: 7, moneyTransfer: { creditAccount: { clearingNumber: '6690' } } },
    { id: 5, giroPayment: {} },
    { id: 6, giroPayment: { giroData: { giroType: '71' } } },
    ...payable,
  ];
  const answer = Promise.resolve({ content } as unknown as SearchReceiversResponse);
  expect((await readReceivers(answer)).content).toEqual(payable);
});

test('an account that was saved as it is written is paid by its digits', async () => {
  const save = (number: string) => ({ moneyTransfer: { creditAccount: { number } } });
  const content = [save('1234.56.78901'), save('123 456 789 0')];
  const answer = Promise.resolve({ content } as unknown as SearchReceiversResponse);
  expect((await readReceivers(answer)).content).toEqual([save('12345678901'), save('1234567890')]);
});
