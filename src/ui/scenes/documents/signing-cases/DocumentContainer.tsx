import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { type DocumentPackage, DocumentPackageSigningProof } from '~/api/types/documents';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { haptics } from '~/platform/haptics/haptics';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { LargeScrollListProps } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { List } from '~/ui/components/scroll/List';
import { SubmitSelectedFooter } from '~/ui/scenes/outbox/shared/SubmitSelectedFooter';
import { EmptyListPlaceholder } from '../internal/EmptyListPlaceholder';
import { ArchiveNavigationButton } from './ArchiveNavigationButton';
import { DocumentListItem } from './DocumentListItem';
import { getPackageId, type useUnsignedDocuments } from './useUnsignedDocuments';

const testIds = obtainFunctionalTestElements(SceneType.DOCUMENT);
const SIGN = 'SIGN';

type Labels = Record<
  | 'documentChooseAllButtonTitle'
  | 'documentDeselectAllButtonTitle'
  | 'documentSelectedButtonTitle'
  | 'signingCaseContextMenuTitle'
  | 'signingCaseContextMenuActionSign'
  | 'noDocumentItemsTitle'
  | 'noDocumentItemsBody',
  string
> & { documentStatusTypes?: readonly LabelMapping[] };

/** Some proofs of a signature are good for one paper only. */
const isBulkable = ({ signingProofType }: DocumentPackage) =>
  signingProofType !== DocumentPackageSigningProof.BIDXML;

type Props = Pick<ComponentProps<typeof SubmitSelectedFooter>, 'paddingVertical'> &
  LargeScrollListProps & {
    documents: ReturnType<typeof useUnsignedDocuments>;
    onSign: (documents: readonly DocumentPackage[]) => void;
  };

/** The papers that wait for the customer's signature: they sign one, or several together. */
export const DocumentContainer = ({
  documents: { items, isFetching, error, selection },
  onSign,
  listRef,
  onScroll,
  contentContainerPaddingTop = 0,
  paddingVertical,
}: Props) => {
  const { labels } = useLabelProvider<Labels>(SceneType.DOCUMENT);
  const { formatLongDate } = useIntl();
  const { selected, isSelected, toggle, select, clear } = selection;
  const hasSelection = selected.length > 0;

  const openMenu = async (documents: DocumentPackage) => {
    const { payload } = await Dialog.showActionSheet({
      title: labels.signingCaseContextMenuTitle,
      actions: [{ id: SIGN, title: labels.signingCaseContextMenuActionSign, icon: 'pen' }],
    });
    if (payload?.actionId === SIGN) {
      onSign([documents]);
    }
  };

  // Papers just signed would still be listed while they are read anew.
  if (isFetching || !items?.length) {
    return (
      <LoadView loading={isFetching}>
        {items && (
          <EmptyListPlaceholder
            title={labels.noDocumentItemsTitle}
            body={labels.noDocumentItemsBody}
            contentContainerPaddingTop={contentContainerPaddingTop}
          >
            <ArchiveNavigationButton />
          </EmptyListPlaceholder>
        )}
        {!items && error && (
          <View style={{ paddingTop: contentContainerPaddingTop + 40 }}>
            <FailedListPlaceholder error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
            <ArchiveNavigationButton />
          </View>
        )}
      </LoadView>
    );
  }
  return (
    <View style={styles.fill}>
      <List
        ref={listRef}
        data={items}
        extraData={isSelected}
        keyExtractor={getPackageId}
        onScroll={onScroll}
        testID={testIds.documentsList}
        contentContainerStyle={{ paddingTop: contentContainerPaddingTop + 10, paddingBottom: 128 }}
        ListFooterComponent={ArchiveNavigationButton}
        renderItem={({ item }) => (
          <DocumentListItem
            title={item.title}
            subtitle={formatLongDate(item.transferDate)}
            status={getLabelMapping(labels.documentStatusTypes, item.status)}
            active={isSelected(item)}
            onToggle={
              isBulkable(item)
                ? () => {
                    haptics.trigger('selection');
                    toggle(getPackageId(item));
                  }
                : undefined
            }
            onOpenMenu={isBulkable(item) ? undefined : () => void openMenu(item)}
          />
        )}
      />
      <SubmitSelectedFooter
        show={hasSelection}
        submitLabel={labels.documentSelectedButtonTitle}
        onSubmit={() => onSign(selected)}
        paddingVertical={paddingVertical}
        toggleAll={
          items.length > 1
            ? {
                label: hasSelection
                  ? labels.documentDeselectAllButtonTitle
                  : labels.documentChooseAllButtonTitle,
                onPress: () => (hasSelection ? clear() : select(items.filter(isBulkable))),
              }
            : undefined
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
