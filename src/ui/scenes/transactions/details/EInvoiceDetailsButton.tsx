/*
 * Offers a button that opens the e-invoice behind a payment, and renders nothing without a
 * reference to one. The agreement needed to open it is found through the account.
 */
import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { SpotButton } from '~/ui/components/spot/SpotButton';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useShowEInvoice } from '~/ui/scenes/outbox/shared/useShowEInvoice';

type Props = { eFaktura?: string; accountCombinedKey: string };

/** Shows the e-invoice that a payment has paid, or will pay. */
export const EInvoiceDetailsButton = ({ eFaktura, accountCombinedKey }: Props) => {
  // The hooks must stay above the early return, since React needs them called in the same order on
  // every render.
  const { generalLabels } = useLabelProvider();
  const showEInvoice = useShowEInvoice();
  const { account } = useTarnAccount(accountCombinedKey);
  // An empty reference counts as none.
  if (!eFaktura) {
    return null;
  }
  const open = () => {
    // If the account is not found, the button is still there but a press does nothing.
    if (account) {
      showEInvoice({ agreementCombinedKey: account.agreementCombinedKey, id: eFaktura });
    }
  };
  return (
    <View style={[styles.strip, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
      <SpotButton title={generalLabels.dialogDetailButton} onPress={open} />
    </View>
  );
};

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    borderTopWidth: 1,
  },
});
