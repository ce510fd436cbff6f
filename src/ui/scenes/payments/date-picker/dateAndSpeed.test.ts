import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { getSpeedForDay } from './dateAndSpeed';

const { NORMAL, EXPRESS, SAME_DAY } = MoneyTransferPaymentSpeedType;
const today = '2026-12-25';

test.each([
  ['only a normal payment can wait', EXPRESS, '2026-12-28', [], NORMAL],
  ['only a normal payment can wait', SAME_DAY, '2026-12-28', [], NORMAL],
  ['while the banks are closed, only express payments are made', NORMAL, today, [today], EXPRESS],
  ['on a bank day all speeds are possible', SAME_DAY, today, ['2026-12-26'], SAME_DAY],
])('%s', (_, speed, day, disabledDays, expected) => {
  expect(getSpeedForDay(speed, new Date(day), disabledDays, today)).toBe(expected);
});
