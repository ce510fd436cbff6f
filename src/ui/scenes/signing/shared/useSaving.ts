import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import { isHalfSigned } from '~/api/guards/signingReceiptGuards';
import { queryClient } from '~/api/provider/queryClient';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import type { ErrorConfig } from '~/core/errors/ErrorHandlerActions';
import {
  isNavigateBackError,
  NAVIGATE_BACK_ERROR_CONFIG,
  NO_ACTION_ERROR_CONFIG,
} from '~/core/errors/errorConfigs';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useSceneHold } from '~/core/navigation/useSceneHold';
import { type AttemptStage, getAttemptOutcome, type Kind, mayBeDone } from './attemptOutcome';
import { SigningError } from './signingErrors';
import { assertSignedByAll, assertSignedByCustomer } from './signingReceipt';
import { type PlaceToLook, useExplainUnsettled } from './useExplainUnsettled';
import { useRejectedSigningOperationErrorHandler } from './useRejectedSigningOperationErrorHandler';
import { type SigningOptions, useSignable, useSignableWithReceipt } from './useSignable';

type Saved<Form> = {
  form: Form;
  /** Of what the customer has signed. */
  receipt?: SigningBundleReceipt;
  /** Of what needed no signature of theirs. */
  status?: string;
  close: () => void;
};
type Failed<Form> = { form: Form; error: unknown; explain: () => void };

export type SavingOptions<Form> = {
  kind?: Kind;
  /** Of a payment that was begun from an e-invoice. */
  isEInvoice?: boolean;
  /** Asked first. If it fails, nothing has been sent, and the form stays. */
  check?: (form: Form) => Promise<unknown>;
  /** Sends the change, and answers what the customer has to sign, if anything. */
  send: (form: Form) => Promise<Signable | undefined>;
  signingOptions?: SigningOptions;
  /** What is only kept for later is done while it waits for signatures. */
  isKeptForLater?: (form: Form) => boolean;
  /** The screen shows the receipt, and so tells which of several operations the bank has refused. */
  showsRefusals?: boolean;
  /** Instead of closing the screen. */
  onSaved?: (saved: Saved<Form>) => void;
  /** What follows the reason of a failure, instead of going back. */
  errorConfig?: ErrorConfig;
  /** The same where the bank doesn't even take what is sent. */
  sendingErrorConfig?: ErrorConfig;
  /** The form is there again when the customer leaves the signature. Else the screen closes, too. */
  staysUnsigned?: boolean;
  /** Instead of giving the reason. Hears also of customers who leave the signature. */
  onFailed?: (failed: Failed<Form>) => void;
  /** Instead of closing the screen when its form must not be sent again. */
  onUnsettled?: (close: () => void) => void;
  /** Where the customer sees what has become of an order. */
  getPlaceToLook?: (form: Form) => PlaceToLook;
};

/** The bank may no longer have what is shown, or have it otherwise by now. */
const isOutdated = (stage: AttemptStage, error: unknown) =>
  stage === 'signing' ||
  mayBeDone(stage, error) ||
  (error instanceof VyxApiError && [404, 409].includes(error.statusCode));

/**
 * For every screen that saves something: sends it, has the customer sign it if the bank asks for that,
 * and closes the screen. Until then it can't be left, nor can anything be sent twice. If it is closed
 * all the same, by a logout, then nothing is signed, nobody is told, and no other screen closes instead.
 *
 * It also closes when that fails, once the reason is read, unless the screen says otherwise. What the
 * bank has taken, or may have, must not be sent again unawares: the customer hears where it is.
 */
export const useSaving = <Form>({
  kind = 'order',
  isEInvoice,
  check,
  send,
  signingOptions,
  isKeptForLater = () => false,
  showsRefusals = false,
  onSaved = ({ close }) => close(),
  errorConfig = NAVIGATE_BACK_ERROR_CONFIG,
  sendingErrorConfig = errorConfig,
  staysUnsigned = errorConfig !== NAVIGATE_BACK_ERROR_CONFIG,
  onFailed = ({ explain }) => explain(),
  onUnsettled = (close) => close(),
  getPlaceToLook,
}: SavingOptions<Form>) => {
  const isOpen = useIsSceneOpen();
  const navigation = useNavigation();
  const { hold, release, close } = useSceneHold();
  const signAll = useSignable();
  const signWithReceipt = useSignableWithReceipt();
  const explainFailure = useRejectedSigningOperationErrorHandler();
  const explainUnsettled = useExplainUnsettled();
  const isRunning = useRef(false);
  const [isSaving, setIsSaving] = useState(false);
  const [tellDrawn, setTellDrawn] = useState<() => void>();
  useEffect(() => tellDrawn?.(), [tellDrawn]);

  const allowAnother = () => {
    isRunning.current = false;
    setIsSaving(false);
  };

  const sign = async (signable: Signable, form: Form, onStage: (stage: AttemptStage) => void) => {
    const signAsAsked = showsRefusals ? signWithReceipt : signAll;
    const outcome = await signAsAsked(signable, { ...signingOptions, onStage });
    if (!outcome || isBundleReceiptResponse(outcome)) {
      // Others show the receipt, which tells it.
      if (['setting', 'order'].includes(kind) && outcome?.succeeded.some(isHalfSigned)) {
        throw new SigningError();
      }
      return { receipt: outcome };
    }
    const { status } = outcome;
    if (kind === 'approval') {
      assertSignedByCustomer(status);
    } else if (!isKeptForLater(form)) {
      assertSignedByAll(status);
    }
    return { status };
  };

  const explain = (stage: AttemptStage, error: unknown) => {
    if (!isNavigateBackError(error)) {
      const wayOn = stage === 'sending' ? sendingErrorConfig : errorConfig;
      // Whoever has begun something else since would lose that.
      explainFailure(error, navigation.isFocused() ? wayOn : NO_ACTION_ERROR_CONFIG);
    } else if (!staysUnsigned) {
      close();
    }
  };

  const fail = (stage: AttemptStage, error: unknown, form: Form) => {
    if (isOutdated(stage, error)) {
      void queryClient.invalidateQueries();
    }
    const outcome = getAttemptOutcome(kind, stage, error);
    if (outcome === 'undone') {
      allowAnother();
      onFailed({ form, error, explain: () => explain(stage, error) });
      return;
    }
    if (kind === 'setting') {
      allowAnother();
    } else {
      // Another try stays impossible, also while the form is closing.
      onUnsettled(close);
    }
    explainUnsettled({
      error,
      outcome,
      isInOutbox: kind === 'payment' || kind === 'change',
      isEInvoice,
      placeToLook: getPlaceToLook?.(form),
    });
  };

  const save = async (form: Form) => {
    // A closing screen still takes touches.
    if (isRunning.current || !isOpen()) {
      return;
    }
    isRunning.current = true;
    setIsSaving(true);
    hold();
    const drawn = new Promise<void>((resolve) => setTellDrawn(() => resolve));
    let stage: AttemptStage = 'preparing';
    let signed: Pick<Saved<Form>, 'receipt' | 'status'> = {};
    try {
      await check?.(form);
      stage = 'sending';
      const signable = await send(form);
      if (signable !== undefined) {
        stage = 'signing';
        signed = await sign(signable, form, (reached) => {
          stage = reached;
        });
      }
    } catch (error) {
      release();
      // It may have failed at once. A swipe that was never drawn as waiting can't be repeated.
      await drawn;
      if (isOpen()) {
        fail(stage, error, form);
      }
      return;
    }
    release();
    allowAnother();
    // Beyond the attempt: what is saved must not be taken for failed, and sent again.
    if (isOpen()) {
      onSaved({ ...signed, form, close });
    }
  };

  return { isSaving, save };
};
