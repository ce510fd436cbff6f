import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { PaymentItemSource } from '~/api/types/enums';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { appNavigationSelector } from '~/core/navigation/appNavigationReducer';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LargeScrollHeader } from '~/ui/components/headers/LargeScrollHeader';
import { useLargeScrollHeaderHelper } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SelectionFooter } from '../internal/SelectionFooter';
import { useApproveItems } from '../internal/useApproveItems';
import { useDeleteItems } from '../internal/useDeleteItems';
import { useOutboxItems } from '../internal/useOutboxItems';
import { getPaymentItemKey, isSelectable } from '../shared/paymentItemKinds';
import { useSelection } from '../shared/useSelection';
import { useSelectionHeader } from '../shared/useSelectionHeader';
import { OutboxPaymentContainer } from './OutboxPaymentContainer';

export type OutboxPaymentPayload = {
  /** Lists only the e-invoices to pay. */
  readonly shouldFilterByEInvoice?: boolean;
  readonly sceneTitle?: string;
  readonly headerIcon?: IconN480Name;
};

type LabelKey = 'sceneTitle' | 'deletePermissionButtonTitle';

const scenesOfSelection: readonly (string | undefined)[] = [
  SceneType.OUTBOX_PAYMENT,
  SceneType.OUTBOX_PAYMENT_APPROVE_SCENE,
  SceneType.E_INVOICE_BULK_APPROVE,
  SceneType.PAYMENT_OTP_VERIFICATION,
  SceneType.SIGNING,
];

const OutboxPayment = ({ route, navigation }: SceneProps<OutboxPaymentPayload>) => {
  const { shouldFilterByEInvoice = false, sceneTitle, headerIcon } = route.params.payload ?? {};
  const { labels } = useLabelProvider<LabelKey>();
  const outbox = useOutboxItems(shouldFilterByEInvoice);
  const selection = useSelection(outbox.items, getPaymentItemKey);
  const { selected, isSelected, toggle, select, clear } = selection;
  const { approvePayments, payEInvoices } = useApproveItems();
  const deleteItems = useDeleteItems();
  const { scrollY, ...listProps } = useLargeScrollHeaderHelper();

  const hasSelection = selected.length > 0;
  useSelectionHeader({
    navigation,
    hasSelection,
    onDelete: {
      label: labels.deletePermissionButtonTitle,
      press: () => void deleteItems(selected),
    },
  });

  // What was selected a while ago is no longer in the customer's mind.
  const { nextRoute } = useSelector(appNavigationSelector.appNavigation);
  const forgetSelection = useEffectEvent(clear);
  useEffect(() => {
    if (!scenesOfSelection.includes(nextRoute)) {
      forgetSelection();
    }
  }, [nextRoute]);

  const canSelectAll = outbox.items.some(
    ({ itemSource }) => itemSource !== PaymentItemSource.SCAN_PAY,
  );
  return (
    <View style={styles.fill} testID={SceneType.OUTBOX_PAYMENT}>
      <LargeScrollHeader
        title={sceneTitle ?? labels.sceneTitle}
        icon={headerIcon ?? 'moneyCheckmark'}
        scrollY={scrollY}
        activeHeader={hasSelection}
        activeBackgroundColor={colorScheme.actionColors.action.bg.color}
        activeColor={colorScheme.actionColors.action.fg.color}
        colorPairBrandVariation={colorScheme.commonColors.actionCenter}
      >
        <View style={styles.fill}>
          <OutboxPaymentContainer
            {...listProps}
            outbox={outbox}
            isSelected={isSelected}
            onToggle={toggle}
            onSelect={(items) => select(items.filter(isSelectable))}
          />
          <SelectionFooter
            selection={selection}
            selectable={canSelectAll ? outbox.items.filter(isSelectable) : undefined}
            onApprove={() =>
              void (shouldFilterByEInvoice ? payEInvoices : approvePayments)(selected, selection)
            }
          />
        </View>
      </LargeScrollHeader>
    </View>
  );
};

/** What waits for the customer's approval, to look at, approve, change or delete. */
export const OutboxPaymentScene = sceneConnect(OutboxPayment, {
  sceneType: SceneType.OUTBOX_PAYMENT,
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
