import type { DateTimeString } from '~/api/types/dates';

type Dated = { readonly timeStamp: DateTimeString };

export const sortOldestTimeStampFirst = (a: Dated, b: Dated) =>
  Date.parse(a.timeStamp) - Date.parse(b.timeStamp);
