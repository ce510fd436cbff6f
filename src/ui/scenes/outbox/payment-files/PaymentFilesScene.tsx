import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useListPaymentsFilesOperations } from '~/api/queries/paymentsFiles/useListPaymentsFilesOperations';
import { FilePaymentPermission } from '~/api/types/paymentsFiles';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LargeScrollHeader } from '~/ui/components/headers/LargeScrollHeader';
import { useLargeScrollHeaderHelper } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { LoadView } from '~/ui/components/loading/LoadView';
import { List } from '~/ui/components/scroll/List';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FailedPlaceholder, ListPlaceholder } from '../internal/ListPlaceholder';
import { SelectionFooter } from '../internal/SelectionFooter';
import { usePaymentItemDisplayModelFactory } from '../internal/usePaymentItemDisplayModelFactory';
import { OutboxPaymentListItem } from '../shared/OutboxPaymentListItem';
import { useSelection } from '../shared/useSelection';
import { useSelectionHeader } from '../shared/useSelectionHeader';
import { getFileKey } from './getFileKey';
import { useWithoutDeletedFiles } from './useDeleteFile';
import { usePaymentFileActions } from './usePaymentFileActions';

type OutboxLabelKey =
  'noOutboxItems' | 'deletePermissionButtonTitle' | 'outboxPaymentContextMenuTitle';

const PaymentFiles = ({ navigation }: SceneProps) => {
  const { labels } = useLabelProvider<OutboxLabelKey>(SceneType.OUTBOX_PAYMENT);
  const { labels: tileLabels } = useLabelProvider<'cardContentPaymentFilesLabel'>(
    SceneType.ACTION_CENTER_ENTRY,
  );
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data, isFetching, error } = useListPaymentsFilesOperations({ agreements });
  const files = useWithoutDeletedFiles(data?.operations ?? []);
  const selection = useSelection(files, getFileKey);
  const [approvals, setApprovals] = useState(0);
  const { viewFile, approveFiles, deleteFiles, openMenu } = usePaymentFileActions(() => {
    selection.clear();
    setApprovals((count) => count + 1);
  });
  const { createPaymentFileDisplayModel } = usePaymentItemDisplayModelFactory();
  const { scrollY, listRef, onScroll, contentContainerPaddingTop } = useLargeScrollHeaderHelper();

  const { selected, isSelected, toggle } = selection;
  const hasSelection = selected.length > 0;
  useSelectionHeader({
    navigation,
    hasSelection,
    onDelete: {
      label: labels.deletePermissionButtonTitle,
      press: () => void deleteFiles(selected),
    },
  });
  return (
    <LargeScrollHeader
      title={tileLabels.cardContentPaymentFilesLabel}
      icon="paymentFiles"
      scrollY={scrollY}
      activeHeader={hasSelection}
      activeBackgroundColor={colorScheme.actionColors.action.bg.color}
      activeColor={colorScheme.actionColors.action.fg.color}
      colorPairBrandVariation={colorScheme.commonColors.actionCenter}
    >
      <LoadView loading={isFetching} keepChildStaged>
        {!data && error && <FailedPlaceholder error={error} />}
        {files.length > 0 ? (
          <View style={styles.fill}>
            <List
              // What is left after an approval is shown from its top.
              key={approvals}
              ref={listRef}
              data={files}
              extraData={isSelected}
              keyExtractor={getFileKey}
              onScroll={onScroll}
              contentContainerStyle={{
                paddingTop: contentContainerPaddingTop + 10,
                paddingBottom: 80,
              }}
              renderItem={({ item }) => (
                <OutboxPaymentListItem
                  model={createPaymentFileDisplayModel(item)}
                  active={isSelected(item)}
                  onPress={() => toggle(getFileKey(item))}
                  onOpen={
                    item.permissions?.includes(FilePaymentPermission.VIEW)
                      ? () => viewFile(item)
                      : undefined
                  }
                  onContextMenuPress={() => void openMenu(item)}
                  contextMenuLabel={labels.outboxPaymentContextMenuTitle}
                />
              )}
            />
            <SelectionFooter
              selection={selection}
              selectable={files}
              onApprove={() => void approveFiles(selected, selection.select)}
            />
          </View>
        ) : (
          data && <ListPlaceholder text={labels.noOutboxItems} />
        )}
      </LoadView>
    </LargeScrollHeader>
  );
};

/** The files of payments that wait for the customer's approval. */
export const PaymentFilesScene = sceneConnect(PaymentFiles, { sceneType: SceneType.PAYMENT_FILES });

const styles = StyleSheet.create({ fill: { flex: 1 } });
