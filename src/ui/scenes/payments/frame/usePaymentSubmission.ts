import { useState } from 'react';
import { isAllCarriedOut } from '~/api/guards/signingReceiptGuards';
import { PaymentAction } from '~/api/types/payments';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import { assertExists } from '~/base/assertExists';
import type { ReceiptCardContent } from '~/ui/components/receipt/Receipt';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { isEInvoicePayment } from '~/ui/scenes/payments/internal/isEInvoicePayment';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { useEditFuturePaymentConfirmationDialog } from '~/ui/scenes/payments/internal/useEditFuturePaymentConfirmationDialog';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { useOnPaymentSuccess } from '~/ui/scenes/signing/shared/useOnPaymentSuccess';
import { usePaymentErrorHandler } from '~/ui/scenes/signing/shared/usePaymentErrorHandler';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import type { SigningOptions } from '~/ui/scenes/signing/shared/useSignable';
import type { PaymentReceipt } from '~/ui/views/payment-receipts/PaymentResponseView';
import { useAmountRefusal } from './useAmountRefusal';

/** What the request says of the payment beside the customer's entries. */
export type PaymentMode = Pick<PaymentPayload, 'outboxCombinedKey' | 'externalReferences'> & {
  /** To be paid, or kept in the outbox until later. */
  readonly action: PaymentAction;
  /** The customer has said that the payment isn't one that was made before. */
  readonly acceptDuplicate: boolean;
};

/** What one kind of payment does in its own way. */
export type PaymentRules<Values> = {
  /** Asks the bank for the payment, and answers what the customer signs. */
  readonly createPayment: (values: Values, mode: PaymentMode) => Promise<Signable>;
  /** Asks for the change of a payment to come, if the form can change one. */
  readonly editPayment?: (values: Values, futurePaymentCombinedKey: string) => Promise<Signable>;
  /** After the bank has refused that, instead of bringing the form back. */
  readonly onEditRefused?: (error: unknown) => void;
  /** Must not fail: the money is on its way by then. */
  readonly describeReceipt: (values: Values) => ReceiptCardContent;
  /** Shows what the bank says of each signed operation instead, if it does. */
  readonly prefersSignedReceipt?: (isEdit: boolean) => boolean;
  readonly signingOptions?: SigningOptions;
  /** The bank may refuse it, without saying so, because nothing tells its receiver what it is for. */
  readonly lacksReference?: (values: Values) => boolean;
};

type Options<Values> = PaymentRules<Values> &
  Pick<PaymentStackProps, 'openPanelCover' | 'showReceipt' | 'navigateToPanel'> & {
    readonly payload?: PaymentPayload;
  };

type Attempt<Values> = PaymentMode & { readonly values: Values };

/**
 * The way of every payment from the swipe to the receipt. Nothing is sent twice: a second submission
 * is ignored until the first has been answered, and once it is signed no later step is a failure.
 */
export const usePaymentSubmission = <Values extends { amount: number }>({
  createPayment,
  editPayment,
  onEditRefused,
  describeReceipt,
  prefersSignedReceipt = (isEdit) => isEdit,
  signingOptions,
  lacksReference,
  openPanelCover,
  showReceipt,
  navigateToPanel,
  payload,
}: Options<Values>) => {
  const [approveState, setApproveState] = useState<SwipeApproveState>(SwipeApproveState.SWIPE_IDLE);
  const [saveForLater, setSaveForLater] = useState(false);
  const [receipt, setReceipt] = useState<PaymentReceipt>();
  const [isOpenedPayment, setIsOpenedPayment] = useState(true);
  const [refusal, setRefusal] = useState<{ amount: number; text?: string }>();
  const isEdit = payload?.payloadType === PaymentPayloadType.EDIT_FUTURE;

  const reportSuccess = useOnPaymentSuccess();
  const confirmEdit = useEditFuturePaymentConfirmationDialog();
  const explainRefusal = usePaymentErrorHandler({ navigateToPanel, setApproveState });
  const getAmountRefusal = useAmountRefusal();

  /** The form's own receipt can only say that all is done. */
  const chooseReceipt = (values: Values, signed: SigningBundleReceipt | undefined) =>
    signed && (prefersSignedReceipt(isEdit) || !isAllCarriedOut(signed))
      ? signed
      : describeReceipt(values);

  const { save } = useSaving<Attempt<Values>>({
    kind: 'payment',
    isEInvoice: isEInvoicePayment(payload),
    send: ({ values, ...mode }) =>
      isEdit
        ? assertExists(editPayment)(values, assertExists(payload?.futurePaymentCombinedKey))
        : createPayment(values, mode),
    signingOptions,
    isKeptForLater: ({ action }) => action === PaymentAction.SAVE,
    showsRefusals: true,
    onSaved: ({ form, receipt: signed }) => {
      reportSuccess();
      setReceipt(chooseReceipt(form.values, signed));
      showReceipt();
      setApproveState(SwipeApproveState.SUCCESS);
    },
    onFailed: ({ error, form: attempt }) => {
      if (isEdit && onEditRefused) {
        setApproveState(SwipeApproveState.SWIPE_IDLE);
        onEditRefused(error);
        return;
      }
      setRefusal({ amount: attempt.values.amount, text: getAmountRefusal(error) });
      explainRefusal(error, {
        lacksReference: lacksReference?.(attempt.values),
        acceptDuplicate: () => submit({ ...attempt, acceptDuplicate: true }),
      });
    },
  });

  const submit = async (attempt: Attempt<Values>) => {
    openPanelCover();
    setApproveState(SwipeApproveState.PENDING);
    await save(attempt);
  };

  const submitEdit = async (attempt: Attempt<Values>) => {
    let isAgreed = false;
    setApproveState(SwipeApproveState.PENDING);
    await confirmEdit({
      onAgreeCallback: () => {
        isAgreed = true;
      },
    });
    if (isAgreed) {
      await submit(attempt);
    } else {
      setApproveState(SwipeApproveState.SWIPE_IDLE);
    }
  };

  const isIdle = approveState === SwipeApproveState.SWIPE_IDLE;
  return {
    swipeApproveState: isIdle && saveForLater ? SwipeApproveState.BUTTON_IDLE : approveState,
    receipt,
    /** Why the bank has refused an amount. */
    refusal,
    saveForLater,
    onChangeSaveForLater: setSaveForLater,
    onSubmitHandler: (values: Values) =>
      (isEdit ? submitEdit : submit)({
        values,
        action: saveForLater ? PaymentAction.SAVE : PaymentAction.POST,
        acceptDuplicate: false,
        outboxCombinedKey: isOpenedPayment ? payload?.outboxCombinedKey : undefined,
        externalReferences: isOpenedPayment ? payload?.externalReferences : undefined,
      }),
    /** For another payment: it must neither replace the one that was just saved, nor refer to its bill. */
    resetState: () => {
      setIsOpenedPayment(false);
      setReceipt(undefined);
      setSaveForLater(false);
      setApproveState(SwipeApproveState.SWIPE_IDLE);
    },
  };
};

export type PaymentSubmission<Values extends { amount: number }> = ReturnType<
  typeof usePaymentSubmission<Values>
>;
