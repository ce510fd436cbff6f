import { useEffectEvent, useLayoutEffect } from 'react';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import type {
  FieldsSupportEntry,
  PaymentStackProps,
} from '~/ui/scenes/payments/internal/PaymentStackProps';
import { getfirstEmptyFieldPanelIndex } from '~/ui/scenes/payments/internal/paymentPanelRules';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';

export type PanelProgress = Pick<PaymentStackProps, 'currentIndex' | 'completedIndex'>;

/** A form that comes filled opens where something is missing, or where its caller asks. */
export const getOpeningProgress = (
  payload: PaymentPayload | undefined,
  panelConfigs: readonly PanelConfiguration[],
  fieldsSupportList: readonly FieldsSupportEntry[],
): PanelProgress => {
  const firstEmpty = getfirstEmptyFieldPanelIndex(payload, panelConfigs, fieldsSupportList);
  const requested = payload?.requestInitialPanelIndex ?? firstEmpty;
  return requested < firstEmpty
    ? { currentIndex: requested, completedIndex: firstEmpty - 1 }
    : { currentIndex: firstEmpty, completedIndex: firstEmpty };
};

type Options = Pick<PaymentStackProps, 'setCurrentIndex' | 'setCompletedIndex' | 'openStack'> & {
  payload?: PaymentPayload;
  panelConfigs: readonly PanelConfiguration[];
  fieldsSupportList: readonly FieldsSupportEntry[];
  /** For a form that begins with the same panel whatever it is opened with. */
  opening?: PanelProgress;
};

/** Acts once, when the form is first shown. */
export const useOpenInitialPanel = ({
  payload,
  panelConfigs,
  fieldsSupportList,
  opening,
  setCurrentIndex,
  setCompletedIndex,
  openStack,
}: Options) => {
  const open = useEffectEvent(() => {
    const progress = opening ?? getOpeningProgress(payload, panelConfigs, fieldsSupportList);
    setCurrentIndex(progress.currentIndex);
    setCompletedIndex(progress.completedIndex);
    if (progress.currentIndex !== 0) {
      openStack();
    }
  });
  useLayoutEffect(() => open(), []);
};
