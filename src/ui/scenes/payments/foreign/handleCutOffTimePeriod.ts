import type { FormApi } from 'final-form';
import type { ValidateForeignTransferResponse } from '~/api/types/foreignTransfers';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';

/** The payment's own form takes the date that another form has moved. */
export const handleCutOffTimePeriod = (
  form: Pick<FormApi<ForeignTransferFormValues>, 'batch' | 'change'>,
  setAutomaticallyChangedDate: (isChanged: boolean) => void,
  { foreignTransfer }: ValidateForeignTransferResponse,
  automaticallyChangedDate: boolean,
) => {
  if (automaticallyChangedDate) {
    form.batch(() => {
      form.change('transferDate', foreignTransfer.transferDate);
      form.change('transferPriority', foreignTransfer.transferPriority);
    });
    setAutomaticallyChangedDate(true);
  }
};
