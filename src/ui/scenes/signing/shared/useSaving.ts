import { useRef, useState } from 'react';
import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import { queryClient } from '~/api/provider/queryClient';
import type { Signable, SigningBundleReceipt } from '~/api/types/signing';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useSceneHold } from '~/core/navigation/useSceneHold';
import { type AttemptStage, getAttemptOutcome } from './attemptOutcome';
import { assertSignedByAll } from './signingReceipt';
import { type PlaceToLook, useExplainUnsettled } from './useExplainUnsettled';
import { useRejectedSigningOperationErrorHandler } from './useRejectedSigningOperationErrorHandler';
import { type SigningOptions, useSignable, useSignableWithReceipt } from './useSignable';

type Saved<Form> = { form: Form; receipt?: SigningBundleReceipt; close: () => void };
type Refused<Form> = { form: Form; error: unknown; explain: () => void };

export type SavingOptions<Form> = {
  /**
   * What would happen if the same were sent twice. An order would be carried out twice, and so would a
   * payment, which waits in the outbox until it is signed. A setting only would be what it is already:
   * a name, a limit, something that ends. So its form stays after every failure, for another try.
   */
  kind?: 'order' | 'payment' | 'setting';
  /** Asked first. If it fails, nothing has been sent, and the form stays. */
  check?: (form: Form) => Promise<unknown>;
  /** Sends the change, and answers what the customer has to sign, if anything. */
  send: (form: Form) => Promise<Signable | undefined>;
  signingOptions?: SigningOptions;
  /** The screen shows the receipt, and so tells which of several operations the bank has refused. */
  showsRefusals?: boolean;
  /**
   * What is sent is made out before it is signed. If the bank refuses it then, or others have to sign it,
   * it goes on waiting in the outbox, and would be carried out there beside a second one.
   */
  isMadeOut?: boolean;
  /** Without a signature, an attempt leaves nothing behind: the form stays for another one. */
  isVoidUnsigned?: boolean;
  /** Instead of closing the screen. */
  onSaved?: (saved: Saved<Form>) => void;
  /**
   * Instead of giving the reason. The form stays as it was. For a setting also after silence or without
   * a signature, so don't say that the bank refuses.
   */
  onRefused?: (refused: Refused<Form>) => void;
  /** Instead of closing the screen when its form must not be sent again. */
  onUnsettled?: (close: () => void) => void;
  /** Where the customer sees what has become of an order. */
  getPlaceToLook?: (form: Form) => PlaceToLook;
};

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
  check,
  send,
  signingOptions,
  showsRefusals = false,
  isMadeOut = false,
  isVoidUnsigned = false,
  onSaved = ({ close }) => close(),
  onRefused = ({ explain }) => explain(),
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

  const allowAnother = () => {
    isRunning.current = false;
    setIsSaving(false);
  };

  const sign = async (signable: Signable, onStage: (stage: AttemptStage) => void) => {
    const signAsAsked = showsRefusals ? signWithReceipt : signAll;
    const outcome = await signAsAsked(signable, { ...signingOptions, onStage });
    if (!outcome || isBundleReceiptResponse(outcome)) {
      return outcome;
    }
    if (isMadeOut) {
      assertSignedByAll(outcome.status);
    }
    return undefined;
  };

  const fail = (stage: AttemptStage, error: unknown, form: Form) => {
    const found = getAttemptOutcome(stage, error);
    const outcome = found === 'refused' && stage !== 'sending' && isMadeOut ? 'waiting' : found;
    if (outcome !== 'refused') {
      void queryClient.invalidateQueries();
    }
    const isHarmless = kind === 'setting' || (outcome === 'waiting' && isVoidUnsigned);
    if (outcome === 'refused' || isHarmless) {
      allowAnother();
      onRefused({ form, error, explain: () => explainRefusal(error) });
      return;
    }
    // Another try stays impossible, also while the form is closing.
    onUnsettled(close);
    explainUnsettled({
      error,
      outcome,
      isPayment: kind === 'payment',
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
    let stage: AttemptStage = 'preparing';
    let receipt: SigningBundleReceipt | undefined;
    try {
      await check?.(form);
      stage = 'sending';
      const signable = await send(form);
      if (signable !== undefined) {
        stage = 'signing';
        receipt = await sign(signable, (reached) => {
          stage = reached;
        });
      }
    } catch (error) {
      release();
      if (isOpen()) {
        fail(stage, error, form);
      }
      return;
    }
    release();
    allowAnother();
    // Beyond the attempt: what is saved must not be taken for failed, and sent again.
    if (isOpen()) {
      onSaved({ form, receipt, close });
    }
  };

  return { isSaving, save };
};
