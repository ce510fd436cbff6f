import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { AuthSagaActions } from '~/core/login/AuthSagaActions';
import { PIN_COMPLETE_LENGTH } from '~/core/login/PIN_COMPLETE_LENGTH';
import type { PinContainerHandle } from '../pin-input/PinContainerAnimation';
import { PinInputStatus } from '../pin-input/pinInputStatus';

type Step = 'initial' | 'first' | 'second' | 'stored';

/** One of the two rows of dots: the PIN, or its repetition. */
const useEntry = () => {
  const [values, setValues] = useState<readonly string[]>([]);
  const [status, setStatus] = useState<PinInputStatus>(PinInputStatus.HIDDEN);
  const caption = useRef<PinContainerHandle>(null);
  const removeLast = () => setValues(values.slice(0, -1));
  return { values, setValues, status, setStatus, caption, removeLast };
};

/** A PIN is typed twice and stored once. */
export const useActivatePin = () => {
  const dispatch = useDispatch();
  const dispatchError = useDispatchError();
  const [step, setStep] = useState<Step>('initial');
  const [isKeyboardDisabled, setIsKeyboardDisabled] = useState(true);
  const [isMismatchShown, setIsMismatchShown] = useState(false);
  const first = useEntry();
  const second = useEntry();

  const begin = useEffectEvent(() => {
    setStep('first');
    setIsKeyboardDisabled(false);
    first.setStatus(PinInputStatus.DEFAULT);
    void first.caption.current?.animateIn(400);
  });
  useEffect(() => begin(), []);

  const askToRepeat = async () => {
    setIsKeyboardDisabled(true);
    setStep('second');
    first.setStatus(PinInputStatus.HIDDEN);
    await first.caption.current?.animateOut();
    second.setStatus(PinInputStatus.DEFAULT);
    await second.caption.current?.animateIn();
    setIsKeyboardDisabled(false);
  };

  const storePin = async (pinCode: string) => {
    await second.caption.current?.animateOut();
    try {
      await new Promise<void>((resolve, reject) => {
        dispatch(AuthSagaActions.setLoginPinCodeRequest(pinCode, resolve, reject));
      });
    } catch (cause) {
      const message = cause instanceof Error ? cause.message : String(cause);
      dispatchError(new Error(`Unable to store pin code. ${message}`), NO_ACTION_ERROR_CONFIG);
      return;
    }
    setStep('stored');
    second.setStatus(PinInputStatus.SUCCESS);
  };

  const refuse = () => {
    second.setStatus(PinInputStatus.FAILED);
    setIsMismatchShown(true);
    void second.caption.current?.animateOut();
  };

  const enterDigit = (digit: string) => {
    const entry = step === 'second' ? second : first;
    if (entry.values.length >= PIN_COMPLETE_LENGTH) {
      return;
    }
    const values = [...entry.values, digit];
    entry.setValues(values);
    const isComplete = values.length === PIN_COMPLETE_LENGTH;
    if (entry === first) {
      setIsMismatchShown(false);
      if (isComplete) {
        void askToRepeat();
      }
    } else if (isComplete) {
      const pinCode = values.join('');
      if (pinCode === first.values.join('')) {
        void storePin(pinCode);
      } else {
        refuse();
      }
    }
  };

  const completeFirstAnimation = (status: PinInputStatus) => {
    if (status === PinInputStatus.RESET) {
      first.setValues([]);
      second.setValues([]);
      first.setStatus(PinInputStatus.DEFAULT);
    }
  };

  // Each dot reports its success.
  const isViewComplete = useRef(false);
  const completeSecondAnimation = (status: PinInputStatus) => {
    if (status === PinInputStatus.FAILED) {
      setStep('first');
      second.setStatus(PinInputStatus.HIDDEN);
      first.setStatus(PinInputStatus.RESET);
      void first.caption.current?.animateIn();
    } else if (status === PinInputStatus.SUCCESS && !isViewComplete.current) {
      isViewComplete.current = true;
      second.setStatus(PinInputStatus.HIDDEN);
      dispatch(AuthSagaActions.setLoginPinCodeViewComplete());
    }
  };

  return {
    step,
    isKeyboardDisabled,
    isMismatchShown,
    enterDigit,
    first: { ...first, completeAnimation: completeFirstAnimation },
    second: { ...second, completeAnimation: completeSecondAnimation },
  };
};

export type PinEntry = ReturnType<typeof useActivatePin>['first'];
