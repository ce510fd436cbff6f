import { useEffect, useRef, useState } from 'react';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import { isHalfSigned } from '~/api/guards/signingReceiptGuards';
import { queryClient } from '~/api/provider/queryClient';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import { isNavigateBackError } from '~/core/errors/errorConfigs';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useSceneHold } from '~/core/navigation/useSceneHold';
import { type AttemptStage, getAttemptOutcome } from './attemptOutcome';
import { RejectedSigningOperationError, SigningError } from './signingErrors';
import { assertSignedByAll } from './signingReceipt';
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
type Refused<Form> = { form: Form; error: unknown; explain: () => void };

/**
 * What is sent, which says what is left of it if it isn't signed, and whether it may be sent again:
 * - an `order` would be carried out twice;
 * - so would a `payment` or a new agreement. It is made out before it is signed, and waits in the outbox,
 *   also if the bank refuses it after the signature;
 * - a `change` of a payment or an agreement waits there, too, but is nothing new: refused, it can be sent
 *   again;
 * - of an `approval`, nothing is left without a signature, and it can be given again;
 * - a `setting` only would be what it is already: a name, a limit, something that ends. So its form stays
 *   after every failure, for another try.
 */
type Kind = 'order' | 'payment' | 'change' | 'approval' | 'setting';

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
  /**
   * Instead of giving the reason. The form stays as it was. For a setting also after silence or without
   * a signature, so don't say that the bank refuses.
   */
  onRefused?: (refused: Refused<Form>) => void;
  /** When the customer leaves the signature, instead of saying where the rest waits. */
  onLeft?: (close: () => void) => void;
  /** Instead of closing the screen when its form must not be sent again. */
  onUnsettled?: (close: () => void) => void;
  /** Where the customer sees what has become of an order. */
  getPlaceToLook?: (form: Form) => PlaceToLook;
};

/** The bank no longer has what is shown, or has it otherwise by now. */
const isOutdated = (error: unknown) =>
  error instanceof VyxApiError && [404, 409].includes(error.statusCode);

/**
 * For every screen that saves something: sends it, has the customer sign it if the bank asks for that,
 * and closes the screen. Until then it can't be left, nor can anything be sent twice. If it is closed
 * all the same, by a logout, then nothing is signed, nobody is told, and no other screen closes instead.
 *
 * Of what fails, only the bank's own refusal leaves the form as it was. What it has taken, or may have,
 * must not be sent again unawares: the customer hears where it is, and the form is gone.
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
  onRefused = ({ explain }) => explain(),
  onLeft,
  onUnsettled = (close) => close(),
  getPlaceToLook,
}: SavingOptions<Form>) => {
  const isOpen = useIsSceneOpen();
  const { hold, release, close } = useSceneHold();
  const signAll = useSignable();
  const signWithReceipt = useSignableWithReceipt();
  const explainRefusal = useRejectedSigningOperationErrorHandler(() => false);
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
      if (kind === 'setting' && outcome?.succeeded.some(isHalfSigned)) {
        throw new SigningError();
      }
      return { receipt: outcome };
    }
    const { status } = outcome;
    if (kind !== 'approval' && !isKeptForLater(form)) {
      assertSignedByAll(status);
    }
    return { status };
  };

  const fail = (stage: AttemptStage, error: unknown, form: Form) => {
    const isRefusedInOutbox = kind === 'payment' && error instanceof RejectedSigningOperationError;
    const outcome = isRefusedInOutbox ? 'waiting' : getAttemptOutcome(stage, error);
    if (outcome !== 'refused' || isOutdated(error)) {
      void queryClient.invalidateQueries();
    }
    const isHarmless = kind === 'setting' || (outcome === 'waiting' && kind === 'approval');
    if (outcome === 'refused' || isHarmless) {
      allowAnother();
      if (kind === 'setting' && outcome === 'waiting' && stage === 'confirming') {
        // The customer has done their part: to try again would not help.
        explainUnsettled({ error, outcome, isInOutbox: false });
      } else {
        onRefused({ form, error, explain: () => explainRefusal(error) });
      }
      return;
    }
    // Another try stays impossible, also while the form is closing.
    if (onLeft && isNavigateBackError(error)) {
      onLeft(close);
      return;
    }
    onUnsettled(close);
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
