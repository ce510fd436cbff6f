import { SceneType } from '~/content/dataContext/SceneType';
import {
  compileOutboxPaymentItemsPlural,
  compileOutboxPaymentSelectedItemsSingular,
} from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SubmitSelectedFooter } from '../shared/SubmitSelectedFooter';
import type { useSelection } from '../shared/useSelection';

type LabelKey =
  | 'outboxPaymentChooseAllButtonTitle'
  | 'outboxPaymentDeselectAllButtonTitle'
  | 'outboxPaymentSelectedItemsSingular'
  | 'outboxPaymentSelectedItemsPlural';

type Props<Item> = {
  selection: ReturnType<typeof useSelection<Item>>;
  /** What "all" selects; without it, there is no such button. */
  selectable?: readonly Item[];
  onApprove: () => void;
};

/** Approves the payments or files that are selected. */
export const SelectionFooter = <Item,>({ selection, selectable, onApprove }: Props<Item>) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.OUTBOX_PAYMENT);
  const { selected, select, clear } = selection;
  const hasSelection = selected.length > 0;
  const counter = { counter: String(selected.length) };
  return (
    <SubmitSelectedFooter
      show={hasSelection}
      submitLabel={
        selected.length > 1
          ? compileOutboxPaymentItemsPlural(labels.outboxPaymentSelectedItemsPlural, counter)
          : compileOutboxPaymentSelectedItemsSingular(
              labels.outboxPaymentSelectedItemsSingular,
              counter,
            )
      }
      onSubmit={onApprove}
      toggleAll={
        selectable && {
          label: hasSelection
            ? labels.outboxPaymentDeselectAllButtonTitle
            : labels.outboxPaymentChooseAllButtonTitle,
          onPress: () => (hasSelection ? clear() : select(selectable)),
        }
      }
    />
  );
};
