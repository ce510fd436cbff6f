import type { ComponentType, ReactNode } from 'react';
import type {
  PanelConfiguration,
  PanelRecord,
} from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentSharedPanelAccountFrom } from '~/ui/scenes/payments/account-from/PaymentSharedPanelAccountFrom';
import { PaymentSharedDomesticPanelAccountTo } from '~/ui/scenes/payments/account-to/PaymentSharedDomesticPanelAccountTo';
import {
  type DomesticPanelApproveProps,
  PaymentSharedDomesticPanelApprove,
} from '~/ui/scenes/payments/approve-panel/PaymentSharedDomesticPanelApprove';
import {
  PaymentFormFrame,
  type PaymentFormStackProps,
} from '~/ui/scenes/payments/frame/PaymentFormFrame';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';
import type {
  FieldsSupportEntry,
  PaymentStackProps,
} from '~/ui/scenes/payments/internal/PaymentStackProps';
import { hasOwnNotes } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { isNormalSpeed } from '~/ui/scenes/payments/internal/paymentSpeedOptions';
import { useAccessibilityPanelNavigationLabelShared } from '~/ui/scenes/payments/internal/useAccessibilityPanelNavigationLabelShared';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentSharedDomesticPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';
import type { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { AutoFillTransactionNotesShared } from './AutoFillTransactionNotesShared';
import {
  domesticHeaderPressEnabled,
  editHeaderPressEnabled,
  fieldsSupportListSharedDomestic,
  getDomesticProgress,
  withoutReceiver,
} from './domesticPanels';
import type { useDomesticTransfer } from './useDomesticTransfer';
import { usePaymentSharedDomesticInitialFormValues } from './usePaymentSharedDomesticInitialFormValues';

export type PanelProps = { panel: PanelRecord; isEnabled: boolean; onComplete: () => void };

export type DomesticFormPanelApproveProps = DomesticPanelApproveProps & {
  domesticTransferType: PaymentDomesticTransferType;
  isEdit: boolean;
};

type Props<Values extends DomesticTransferFormValues> = PaymentFormStackProps & {
  stack: PaymentStackProps;
  panelConfigs: readonly PanelConfiguration[];
  submission: ReturnType<typeof useDomesticTransfer<Values>>;
  paymentTransferType: PaymentTransferType;
  title: string;
  /** Between own accounts; without it, the customer's choice of the receiver tells. */
  isAlwaysInternal?: boolean;
  fieldsSupportList?: readonly FieldsSupportEntry[];
  /** Instead of the panel that offers all kinds of receivers. */
  renderAccountTo?: (panelProps: PanelProps) => ReactNode;
  ApprovePanel?: ComponentType<DomesticFormPanelApproveProps>;
  testID?: string;
};

/** A transfer to another account within the country: amount, from, to, and approval. */
export const DomesticTransferForm = <Values extends DomesticTransferFormValues>({
  stack,
  panelConfigs,
  submission,
  paymentTransferType,
  title,
  isAlwaysInternal = false,
  fieldsSupportList = fieldsSupportListSharedDomestic,
  renderAccountTo,
  ApprovePanel = PaymentSharedDomesticPanelApprove,
  ...formProps
}: Props<Values>) => {
  const { payload, bankDays, sharedAmountValue } = formProps;
  const { domesticTransferType, setDomesticTransferType } = submission;
  const internalTransfer =
    isAlwaysInternal || domesticTransferType === PaymentDomesticTransferType.INTERNAL_ACCOUNT;
  const isEdit = payload?.payloadType === PaymentPayloadType.EDIT_FUTURE;
  const initialValues = usePaymentSharedDomesticInitialFormValues(
    payload,
    internalTransfer,
    bankDays,
    sharedAmountValue,
  );

  const renderPanel = (panel: PanelRecord, isEnabled: boolean, onComplete: () => void) => {
    const panelProps = { panel, isEnabled, onComplete };
    switch (panel.key) {
      case PaymentSharedDomesticPanels.ACCOUNT_FROM:
        return <PaymentSharedPanelAccountFrom {...panelProps} />;
      case PaymentSharedDomesticPanels.ACCOUNT_TO:
        return renderAccountTo ? (
          renderAccountTo(panelProps)
        ) : (
          <PaymentSharedDomesticPanelAccountTo
            {...panelProps}
            domesticTransferType={domesticTransferType}
            setDomesticTransferType={setDomesticTransferType}
            initialValues={initialValues}
            payloadType={payload?.payloadType}
          />
        );
      case PaymentSharedDomesticPanels.APPROVE:
        return (
          <ApprovePanel
            panel={panel}
            isEnabled={isEnabled}
            internalTransfer={internalTransfer}
            saveForLater={submission.saveForLater}
            onChangeSaveForLater={submission.onChangeSaveForLater}
            userCanSaveForLater={!payload?.voucher && !isEdit}
            bankDays={bankDays}
            // The speed of a payment to come stays as it is.
            paymentSpeedOptionFilter={isEdit ? isNormalSpeed : undefined}
            domesticTransferType={domesticTransferType}
            isEdit={isEdit}
          >
            <AutoFillTransactionNotesShared active={hasOwnNotes(payload)} />
          </ApprovePanel>
        );
      default:
        return null;
    }
  };

  return (
    <PaymentFormFrame
      {...formProps}
      stack={stack}
      panelConfigs={panelConfigs}
      fieldsSupportList={isEdit ? withoutReceiver(fieldsSupportList) : fieldsSupportList}
      submission={submission}
      initialValues={initialValues as Values}
      mainPanel={{ paymentTransferType, paymentTransferTypeTitle: title }}
      renderPanel={renderPanel}
      progressAfter={getDomesticProgress(payload)}
      headerPressEnabled={isEdit ? editHeaderPressEnabled : domesticHeaderPressEnabled}
      getNavigationLabel={useAccessibilityPanelNavigationLabelShared()}
    />
  );
};
