import type { FormApi } from 'final-form';
import { useEffect, useRef } from 'react';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

/** The panels are gone by then, and the cover uncovers the amount. */
const COVER_DELAY = 400;

type Options = {
  stack: Pick<PaymentStackProps, 'resetStack' | 'closePanelCover'>;
  submission: { resetState: () => void };
  payload?: PaymentPayload;
  /** Instead of the one that the form was opened with. */
  nextAmount?: number;
  onAmountInputChange: (amount: number) => void;
};

/** After a payment was saved for later: back to the amount, for another one. */
export const useStartAnew = ({
  stack,
  submission,
  payload,
  nextAmount = Number(payload?.values?.amount ?? 0),
  onAmountInputChange,
}: Options) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return <Values extends object>(form: FormApi<Values>, initialValues: Values) => {
    onAmountInputChange(nextAmount);
    form.restart({ ...initialValues, amount: nextAmount });
    stack.resetStack();
    submission.resetState();
    timer.current = setTimeout(stack.closePanelCover, COVER_DELAY);
  };
};
