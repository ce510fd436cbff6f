import {
  type ForeignTransferDay,
  type ListForeignTransferDaysPayload,
  TransferPriority,
} from '~/api/types/foreignTransfers';
import type { DateValue } from '~/base/helpers/dates';
import { getDefaultLastDay, listDays } from '~/mocks/stubs/payments/bankDays';

export const foreignTransferListStub = (first: DateValue, last: DateValue): ForeignTransferDay[] =>
  listDays(first, last, (date, isBankDay) => ({
    transferPriorities: [TransferPriority.ORDINARY, TransferPriority.URGENT],
    date: date.toISOString(),
    isBankDay,
  }));

export const listForeignTransferDaysResponse = (
  input?: Partial<ListForeignTransferDaysPayload>,
): readonly ForeignTransferDay[] =>
  foreignTransferListStub(input?.minDate ?? Date.now(), input?.maxDate ?? getDefaultLastDay());
