import type { DateString } from '~/api/types/dates';
import type { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import type { DateValue } from '~/base/helpers/dates';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import type { PaymentSpeedConfig } from '~/content/dataContext/SceneRendering';
import type { SpeedOptionLabels } from './paymentLabelSources';

export type PickedPaymentDate = {
  readonly date: Date;
  readonly moneyTransferPaymentSpeed: MoneyTransferPaymentSpeedType;
};

/** What the screen is opened with on which the date and the speed of a payment are chosen. */
export type PaymentDatePickerPayload = {
  readonly onChange: (picked?: PickedPaymentDate) => void;
  readonly date?: DateValue;
  readonly moneyTransferPaymentSpeed?: MoneyTransferPaymentSpeedType;
  readonly mandatoryFieldConfigDate: MandatoryFieldConfig;
  readonly mandatoryFieldConfigMoneyTransferPaymentSpeed: MandatoryFieldConfig;
  /** With the speeds that can be chosen now. */
  readonly paymentSpeedConfig: PaymentSpeedConfig;
  readonly speedOptionLabels: SpeedOptionLabels;
  readonly speedOptionListRowTitle: string;
  readonly maxDate?: DateString;
  readonly disabledBankDays: readonly DateString[];
  /** Between own accounts there is only one speed. */
  readonly internalTransfer: boolean;
};
