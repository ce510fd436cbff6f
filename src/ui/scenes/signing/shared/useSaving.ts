import { useRef, useState } from 'react';
import { isSignable } from '~/api/guards/signableGuards';
import type { Signable } from '~/api/types/signing';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useSceneHold } from '~/core/navigation/useSceneHold';
import { UnconfirmedSigningError } from './signingErrors';
import { useRejectedSigningOperationErrorHandler } from './useRejectedSigningOperationErrorHandler';
import { useSignable } from './useSignable';

type Saved<Form, Receipt> = { form: Form; receipt?: Receipt; close: () => void };

type Options<Form, Receipt> = {
  /** Sends the change, and answers what the customer has to sign, if anything. */
  send: (form: Form) => Promise<Signable | undefined>;
  /** `useSignableWithReceipt`, for screens that show the receipt. */
  sign?: (signable: Signable) => Promise<Receipt>;
  /** Instead of closing the screen. */
  onSaved?: (saved: Saved<Form, Receipt>) => void;
  /** Instead of explaining the failure and staying. That the customer didn't sign is one, too. */
  onFailed?: (error: unknown, form: Form) => void;
};

/**
 * For every screen that saves something: sends it, has the customer sign it if the bank asks for that,
 * and closes the screen. Until then it can't be left, nor can anything be sent twice. If it is closed
 * all the same, by a logout, then nothing is signed, nobody is told, and no other screen closes instead.
 */
export const useSaving = <Form, Receipt = void>({
  send,
  sign,
  onSaved = ({ close }) => close(),
  onFailed,
}: Options<Form, Receipt>) => {
  const isOpen = useIsSceneOpen();
  const { hold, release, close } = useSceneHold();
  const signChange = useSignable();
  const explainFailure = useRejectedSigningOperationErrorHandler(() => false);
  const isRunning = useRef(false);
  const [isSaving, setIsSaving] = useState(false);

  const finish = () => {
    release();
    isRunning.current = false;
    setIsSaving(false);
  };

  const sendAndSign = async (form: Form): Promise<Receipt | undefined> => {
    const signable = await send(form);
    if (signable === undefined) {
      return undefined;
    }
    if (!isSignable(signable)) {
      throw new UnconfirmedSigningError();
    }
    if (sign) {
      return await sign(signable);
    }
    await signChange(signable);
    return undefined;
  };

  const save = async (form: Form) => {
    // A closing screen still takes touches.
    if (isRunning.current || !isOpen()) {
      return;
    }
    isRunning.current = true;
    setIsSaving(true);
    hold();
    let receipt: Receipt | undefined;
    try {
      receipt = await sendAndSign(form);
    } catch (error) {
      finish();
      if (isOpen()) {
        (onFailed ?? explainFailure)(error, form);
      }
      return;
    }
    finish();
    // Beyond the attempt: what is saved must not be taken for failed, and sent again.
    if (isOpen()) {
      onSaved({ form, receipt, close });
    }
  };

  return { isSaving, save };
};
