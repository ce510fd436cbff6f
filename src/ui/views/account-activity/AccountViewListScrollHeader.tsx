import { StyleSheet, View } from 'react-native';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { Spinner } from '~/ui/components/loading/Spinner';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';

type HeaderProps = {
  /** Said when there is nothing to list. */
  noTransactionsTextLabel: string;
  showFuturePayments: boolean;
  hasFuturePaymentItems: boolean;
  height: number;
};

/** The room above the first row of an account's activity. */
export const AccountViewListScrollHeader = ({
  noTransactionsTextLabel,
  showFuturePayments,
  hasFuturePaymentItems,
  height,
}: HeaderProps) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const isTextShown = !hasFuturePaymentItems && (showFuturePayments || !isScreenReaderEnabled);
  useAnnouncement(isTextShown && noTransactionsTextLabel);
  const backgroundColor = showFuturePayments
    ? colorScheme.mutedColors.mute1.bg.color
    : colorScheme.staticColors.white.color;
  return (
    <View style={[styles.header, { height, backgroundColor }]}>
      {isTextShown && (
        <TextPlain text={noTransactionsTextLabel} fontSize={14} style={styles.text} />
      )}
    </View>
  );
};

/** Says that more is on its way. */
export const AccountViewListScrollFooter = ({ isFetching }: { isFetching: boolean }) => (
  <View style={styles.footer}>
    {isFetching && <Spinner type={SpinnerAnimations.SECONDARY_SPINNER} size="small" />}
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'flex-end' },
  text: { marginHorizontal: 15, marginBottom: 56, textAlign: 'center' },
  footer: { height: 160, alignItems: 'center', justifyContent: 'center' },
});
