import { StyleSheet, View } from 'react-native';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { DragDropTransferList } from '~/ui/components/drag-drop/DragDropTransferList';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountListItem } from '~/ui/views/accounts/AccountListItem';
import { type TransferRow, transferRows } from '~/ui-catalog/kit/transferRows';

const getBorderColor = () => ({ borderColor: colorScheme.mutedColors.mute1.bg.shade2 });

const TransferListHeader = ({ item }: { item: TransferRow }) => (
  <View style={[styles.header, { height: item.height }, getBorderColor()]}>
    {item.sectionHeader === 'Subheader' ? (
      <TextPlain
        text="Extra header. Sections can say more about their accounts than a name, in as many lines as their height allows."
        fontSize={13}
        style={styles.centered}
      />
    ) : (
      <TextBrand text={item.sectionHeader} fontSizeName="rabbit" />
    )}
  </View>
);

const showTransfer = (from: TransferRow, to: TransferRow) =>
  void Dialog.showModal({
    title: `From: ${from.accountName}`,
    message: `To: ${to.accountName}`,
    buttons: [{ id: '1', title: 'OK', type: 'action' }],
  });

export const UICatalogDragDropTransfer = () => (
  <SceneBackground navHeaderTop>
    <DragDropTransferList
      data={transferRows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) =>
        item.sectionHeader === undefined ? (
          <AccountListItem
            account={item}
            primaryBalanceWithCurrencyCode
            checkmarkSupport
            lastChild
            fgColor={colorScheme.foregroundColors.dark}
            onPress={() => Dialog.showAlert({ title: 'Normal Press' })}
          />
        ) : (
          <TransferListHeader item={item} />
        )
      }
      renderBackgroundColor={() => ({
        itemBackgroundColor: colorScheme.mutedColors.mute1.bg.color,
        itemBackgroundColorActive: colorScheme.mutedColors.mute2.bg.color,
      })}
      labelFrom="Overfør fra"
      labelTo="Til"
      onDragDropRelease={showTransfer}
    />
    <View style={[styles.outside, getBorderColor()]}>
      <TextPlain text="Out off bounds area" fontSize={13} />
    </View>
  </SceneBackground>
);

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: 1,
  },
  centered: { textAlign: 'center' },
  outside: {
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
  },
});
