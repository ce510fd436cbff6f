import { queryClient } from '~/api/provider/queryClient';
import { getBankDay } from '~/api/queries/payments/bankClock';
import {
  fetchForeignTransferDays,
  foreignTransferDaysQueryCategory,
} from '~/api/queries/payments/useForeignTransferDays';
import type { DateString } from '~/api/types/dates';
import { assertExists } from '~/base/assertExists';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { mapForeignTransferDays } from '~/ui/scenes/payments/shared/bankDays';

/** The first day after the given one on which money goes abroad. The days are asked for anew. */
export const findNextForeignTransferDay = async (day?: DateString) => {
  await queryClient.invalidateQueries({ queryKey: [foreignTransferDaysQueryCategory] });
  const { nextAvailableTransferDate } = mapForeignTransferDays(
    await fetchForeignTransferDays(),
    dateUtc(day ?? getBankDay())
      .add(1, 'day')
      .toDate(),
  );
  return toDateTimeString(
    assertExists(nextAvailableTransferDate, 'Expected to find an available bank day'),
  );
};
