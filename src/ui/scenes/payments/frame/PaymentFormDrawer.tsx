import { type ReactNode, startTransition, useDeferredValue } from 'react';
import { useForm, useFormState } from 'react-final-form';
import {
  type PanelConfiguration,
  type PanelRecord,
  PositionState,
} from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelDrawer } from '~/ui/components/stack-panels/StackPanelDrawer';
import type { PaymentStackProps } from '~/ui/scenes/payments/internal/PaymentStackProps';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import type { PanelProgress } from './useOpenInitialPanel';

export type FilledForm<Values> = {
  readonly values: Values;
  readonly errors?: Readonly<Record<string, unknown>>;
};

/** What one kind of payment says of its panels, by their keys. */
export type PanelRules<Values> = {
  /** Draws a panel; `complete` goes on to the next one. */
  readonly renderPanel: (panel: PanelRecord, isEnabled: boolean, complete: () => void) => ReactNode;
  /** Where the customer goes on from a panel that is filled. */
  readonly progressAfter: Readonly<Record<string, (progress: PanelProgress) => PanelProgress>>;
  /** Whether a press leads on to a panel; without a rule, always. */
  readonly headerPressEnabled?: Readonly<Record<string, (form: FilledForm<Values>) => boolean>>;
  /** How far the customer has got when the next panel is opened by its header. */
  readonly completedByPress?: Readonly<Record<string, number>>;
  /** Instead of opening the panel whose header was pressed. */
  readonly onPanelPress?: (panel: PanelRecord, index: number) => void;
  readonly getNavigationLabel: (panelKey: string) => string;
  readonly collapsedStackEnabled?: boolean;
};

/**
 * Where the customer goes on from a panel, however often they went back: as far as they may, but past no
 * panel that is still to be filled. The very next one opens whatever its rule says, as the last choice can
 * have changed it, which the form learns with the next drawing.
 */
export const getNextIndex = <Values,>(
  from: number,
  furthest: number,
  { panelConfigs, headerPressEnabled }: Pick<Props<Values>, 'panelConfigs' | 'headerPressEnabled'>,
  form: FilledForm<Values>,
) => {
  const closed = panelConfigs.findIndex(({ key }) => headerPressEnabled?.[key]?.(form) === false);
  return Math.max(from + 1, closed > 0 ? Math.min(furthest, closed - 1) : furthest);
};

type Props<Values> = PanelRules<Values> & {
  stack: PaymentStackProps;
  panelConfigs: readonly PanelConfiguration[];
};

const subscription = { values: true, errors: true };

/** The panels of a payment, over the amount. */
export const PaymentFormDrawer = <Values extends object>({
  stack,
  panelConfigs,
  renderPanel,
  progressAfter,
  headerPressEnabled,
  completedByPress,
  onPanelPress,
  getNavigationLabel,
  collapsedStackEnabled,
}: Props<Values>) => {
  const form = useForm<Values>('PaymentFormDrawer');
  const state = useFormState<Values>({ subscription });
  // What is typed shows first, then which panels it opens and closes.
  const values = useDeferredValue(state.values);
  const errors = useDeferredValue(state.errors);
  const { nextButtonTitle } = usePaymentLabels();
  const { currentIndex, completedIndex, setCurrentIndex, setCompletedIndex } = stack;

  const completePanel = (key: string) => {
    const progress = progressAfter[key]?.({ currentIndex, completedIndex });
    if (progress) {
      const from = panelConfigs.findIndex((panel) => panel.key === key);
      const rules = { panelConfigs, headerPressEnabled };
      const next = getNextIndex(from, progress.currentIndex, rules, form.getState());
      // The choice shows at once; building the next panel takes longer.
      startTransition(() => {
        setCurrentIndex(next);
        setCompletedIndex(progress.completedIndex);
      });
    }
  };

  const openPanel = ({ key, positionState }: PanelRecord, index: number) => {
    stack.onStackPanelDrawerChange(index);
    const completed = completedByPress?.[key];
    if (completed !== undefined && positionState === PositionState.NEXTUP) {
      setCompletedIndex(completed);
    }
  };

  return (
    <StackPanelDrawer
      currentIndex={currentIndex}
      completedIndex={completedIndex}
      panelConfigurations={panelConfigs}
      renderPanel={(panel, isEnabled) =>
        renderPanel(panel, isEnabled, () => completePanel(panel.key))
      }
      onChange={onPanelPress ?? openPanel}
      headerPressEnabled={({ key }) => headerPressEnabled?.[key]?.({ values, errors }) ?? true}
      disablePointerEventsForIndexZero
      collapsedStackEnabled={collapsedStackEnabled}
      // The last panel has no name of its own: its header says what is written on it.
      accessibilityPanelNavigationLabel={(key) => getNavigationLabel(key) || nextButtonTitle}
    />
  );
};
