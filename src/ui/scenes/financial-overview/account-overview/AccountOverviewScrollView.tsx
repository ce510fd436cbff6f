import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { isIos } from '~/base/config/deviceInfo';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { DragDropTransferList } from '~/ui/components/drag-drop/DragDropTransferList';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { HeaderDecoration } from './HeaderDecoration';
import { OverviewAccount } from './OverviewAccount';
import { OverviewAccountHeader } from './OverviewAccountHeader';
import { OverviewTinkFooter } from './OverviewTinkFooter';
import { DraggableItemType, getItemKey, type OverviewItem } from './overviewItems';
import { TARN_ACCOUNT_SECTION_FOOTER_HEIGHT } from './overviewMeasures';
import {
  TarnAccountSectionFooter,
  TarnAccountSectionHeader,
  TinkAccountSectionHeader,
} from './sectionHeaders';
import type { AccountOverviewContent } from './useAccountOverview';
import { useDragDropPaymentNavigation } from './useDragDropPaymentNavigation';

const renderBackgroundColor = ({ draggableItemType }: OverviewItem) => {
  const { mute1, mute2 } = colorScheme.mutedColors;
  const [own, otherBank] = [mute1.bg.color, mute2.bg.color];
  return draggableItemType === DraggableItemType.TINK_ACCOUNT
    ? { itemBackgroundColor: otherBank, itemBackgroundColorActive: own }
    : { itemBackgroundColor: own, itemBackgroundColorActive: otherBank };
};

/**
 * Goes on in the colour of the other banks. The last account scrolls clear of the button above the
 * tabs; iOS lets more be seen below the end.
 */
const TinkEnd = ({ error }: { error: Error | null }) => {
  const { height } = useSafeAreaFrame();
  const backgroundColor = colorScheme.mutedColors.mute2.bg.color;
  return (
    <>
      {error && (
        <>
          <HeaderDecoration backgroundColor={backgroundColor} />
          <View style={[styles.failure, { backgroundColor }]}>
            <FailedListPlaceholder error={error} />
          </View>
        </>
      )}
      <View style={[styles.end, { backgroundColor }]}>
        {isIos() && <View style={[styles.belowEnd, { height, backgroundColor }]} />}
      </View>
    </>
  );
};

type Props = {
  accountOverview: AccountOverviewContent;
  scrollSharedValue: SharedValue<number>;
  refreshControl: ReactElement;
};

export const AccountOverviewScrollView = ({
  accountOverview: { draggableAccountItems, hasSharedCurrencyCode, hasTinkSection, tinkError },
  scrollSharedValue,
  refreshControl,
}: Props) => {
  const { labels } = useLabelProvider<
    'dragDropTransferFromAccount' | 'dragDropTransferToAccount'
  >();
  const { onDragDropHandler } = useDragDropPaymentNavigation();

  const renderItem = ({ item }: { item: OverviewItem }) => {
    switch (item.draggableItemType) {
      case DraggableItemType.TARN_ACCOUNT:
      case DraggableItemType.TINK_ACCOUNT:
        return (
          <OverviewAccount account={item.account} hasSharedCurrencyCode={hasSharedCurrencyCode} />
        );
      case DraggableItemType.ACCOUNT_HEADER:
        return <OverviewAccountHeader scrollSharedValue={scrollSharedValue} />;
      case DraggableItemType.TARN_ACCOUNT_SECTION_HEADER:
        return <TarnAccountSectionHeader accountHolder={item.accountHolder} height={item.height} />;
      case DraggableItemType.TARN_ACCOUNT_FOOTER:
        return <TarnAccountSectionFooter />;
      case DraggableItemType.TINK_ACCOUNTS_SECTION_HEADER:
        return (
          <TinkAccountSectionHeader
            accountHolder={item.accountHolder}
            firstChild={item.firstChild}
          />
        );
      case DraggableItemType.TINK_SECTION_FOOTER:
        return <OverviewTinkFooter />;
    }
  };

  return (
    <DragDropTransferList
      data={draggableAccountItems}
      keyExtractor={getItemKey}
      renderItem={renderItem}
      renderBackgroundColor={renderBackgroundColor}
      labelFrom={labels.dragDropTransferFromAccount}
      labelTo={labels.dragDropTransferToAccount}
      onDragDropRelease={onDragDropHandler}
      scrollSharedValue={scrollSharedValue}
      refreshControl={refreshControl}
      ListFooterComponent={hasTinkSection ? <TinkEnd error={tinkError} /> : undefined}
    />
  );
};

const styles = StyleSheet.create({
  failure: { paddingTop: 20 },
  end: { height: TARN_ACCOUNT_SECTION_FOOTER_HEIGHT },
  belowEnd: { position: 'absolute', top: 0, left: 0, right: 0 },
});
