import {
  type DomesticPanelApproveProps,
  PaymentSharedDomesticPanelApprove,
} from '~/ui/scenes/payments/approve-panel/PaymentSharedDomesticPanelApprove';
import { isNormalSpeed } from '~/ui/scenes/payments/internal/paymentSpeedOptions';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';

type Props = Pick<DomesticPanelApproveProps, 'panel' | 'isEnabled' | 'bankDays'> & {
  payload?: PaymentPayload;
  submission: Pick<DomesticPanelApproveProps, 'saveForLater' | 'onChangeSaveForLater'>;
};

/** When a bill is paid, and with which text on the own account: its receiver reads what it asks for. */
export const PaymentSEGiroPanelApprove = ({ payload, submission, ...panelProps }: Props) => (
  <PaymentSharedDomesticPanelApprove
    {...panelProps}
    internalTransfer={false}
    paymentSpeedOptionFilter={isNormalSpeed}
    hasTransactionNoteReceiver={false}
    saveForLater={submission.saveForLater}
    onChangeSaveForLater={submission.onChangeSaveForLater}
    userCanSaveForLater={
      !payload?.voucher && payload?.payloadType !== PaymentPayloadType.EDIT_FUTURE
    }
  />
);
