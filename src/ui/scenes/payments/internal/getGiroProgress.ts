import type { PanelProgress } from '~/ui/scenes/payments/frame/useOpenInitialPanel';
import type { PaymentPayload } from '../shared/PaymentPayload';
import { PaymentGiroPanels } from '../shared/PaymentSharedPanels';

/** Where the customer goes on from the first panels of a payment slip. */
export const getGiroProgress = (payload: PaymentPayload | undefined) => ({
  [PaymentGiroPanels.ACCOUNT_FROM]: ({ completedIndex }: PanelProgress) =>
    completedIndex > 1
      ? { currentIndex: completedIndex, completedIndex }
      : { currentIndex: 2, completedIndex: payload?.values ? 2 : 1 },
  /** What the slip says, or the approval. */
  [PaymentGiroPanels.RECEIVER]: () => ({ currentIndex: 3, completedIndex: 3 }),
});
