import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { isIos } from '~/app/config/deviceInfo';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { DragDropTransferList } from '~/ui/components/drag-drop/DragDropTransferList';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { OverviewAccount } from './OverviewAccount';
import { OverviewAccountHeader } from './OverviewAccountHeader';
import { OverviewTinkFooter } from './OverviewTinkFooter';
import { DraggableItemType, getItemKey, type OverviewItem } from './overviewItems';
import {
  TarnAccountSectionFooter,
  TarnAccountSectionHeader,
  TinkAccountSectionHeader,
} from './sectionHeaders';
import type { AccountOverviewContent } from './useAccountOverview';
import { useDragDropPaymentNavigation } from './useDragDropPaymentNavigation';

const { mute1, mute2 } = colorScheme.mutedColors;

const ownColors = {
  itemBackgroundColor: mute1.bg.color,
  itemBackgroundColorActive: mute2.bg.color,
};
const otherBankColors = {
  itemBackgroundColor: mute2.bg.color,
  itemBackgroundColorActive: mute1.bg.color,
};

const renderBackgroundColor = ({ draggableItemType }: OverviewItem) =>
  draggableItemType === DraggableItemType.TINK_ACCOUNT ? otherBankColors : ownColors;

/** Continues the colour of the other banks below the end of the list, which only iOS lets be seen. */
const TinkColorBelowEnd = () => {
  const { height } = useSafeAreaFrame();
  return (
    <View>
      <View style={[styles.belowEnd, { height, backgroundColor: mute2.bg.color }]} />
    </View>
  );
};

type Props = {
  accountOverview: AccountOverviewContent;
  scrollSharedValue: SharedValue<number>;
  refreshControl: ReactElement;
};

export const AccountOverviewScrollView = ({
  accountOverview: { draggableAccountItems, hasSharedCurrencyCode, hasTinkSection },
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
      ListFooterComponent={hasTinkSection && isIos() ? TinkColorBelowEnd : undefined}
    />
  );
};

const styles = StyleSheet.create({
  belowEnd: { position: 'absolute', top: 0, left: 0, right: 0 },
});
