import { ScrollView, StyleSheet, View } from 'react-native';
import { isHalfSigned, isInDoubt } from '~/api/guards/signingReceiptGuards';
import { OutboxPaymentStatus, type SigningBundleReceipt } from '~/api/types/signing';
import type { GeneralLabels } from '~/content/dataContext/GeneralLabels';
import { compileReceiptStatus } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useArrival } from '~/platform/inert/useInert';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { Icon480 } from '~/ui/components/icons/Icon480';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import { ReceiptHolePanel } from '~/ui/components/receipt/ReceiptHolePanel';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BulkReceiptItem } from './BulkReceiptItem';
import { ReceiptView, ReceiptViewBody, ReceiptViewHeader } from './ReceiptView';
import { useStatusLabel } from './useStatusLabel';

/** What has become of the operations; they are counted if it isn't the same for all. */
const describeOutcomes = (
  { succeeded, rejected }: SigningBundleReceipt,
  labels: GeneralLabels,
  halfSignedLabel: string,
  inDoubtLabel: string,
) => {
  const halfSigned = succeeded.filter(isHalfSigned).length;
  const inDoubt = rejected.filter(isInDoubt).length;
  const { color } = colorScheme.spotColors.red;
  const outcomes = [
    {
      count: succeeded.length - halfSigned,
      label: labels.receiptSucceededLabel,
      countLabel: labels.receiptSucceededCountLabel,
    },
    { count: halfSigned, label: halfSignedLabel, countLabel: `{{count}} ${halfSignedLabel}` },
    { count: inDoubt, label: inDoubtLabel, countLabel: `{{count}} ${inDoubtLabel}`, color },
    {
      count: rejected.length - inDoubt,
      label: labels.receiptRejectedLabel,
      countLabel: labels.receiptRejectedCountLabel,
      color,
    },
  ].filter(({ count }) => count > 0);
  return outcomes.map(({ count, label, countLabel, color }) => ({
    text: outcomes.length > 1 ? compileReceiptStatus(countLabel, { count: String(count) }) : label,
    color,
  }));
};

type Props = {
  receipt?: SigningBundleReceipt;
  icon: IconN480Name;
  /** How much may be covered at the lower end: the receipt can be scrolled above it. */
  coveredHeight?: number;
  onHeightChange?: (height: number) => void;
};

/** The outcome of operations that were signed together. */
export const BulkReceipt = ({ receipt, icon, coveredHeight = 200, onHeightChange }: Props) => {
  const { generalLabels } = useLabelProvider();
  const halfSignedLabel = useStatusLabel(OutboxPaymentStatus.WAITING_FOR_2ND_SIGNING);
  const inDoubtLabel = useStatusLabel(OutboxPaymentStatus.NO_ANSWER_EXT);
  const scrollView = useArrival(!receipt);
  const outcomes = receipt
    ? describeOutcomes(receipt, generalLabels, halfSignedLabel, inDoubtLabel)
    : [];
  // The heading alone would leave out what was refused.
  useAnnouncement(outcomes.map(({ text }) => text).join(', '));
  if (!receipt) {
    return null;
  }
  const { succeeded, rejected } = receipt;
  const [title, ...otherOutcomes] = outcomes;
  return (
    <ScrollView
      ref={scrollView}
      contentContainerStyle={{ paddingBottom: coveredHeight }}
      onContentSizeChange={(_width, height) => onHeightChange?.(height - coveredHeight)}
    >
      <ReceiptView>
        <ReceiptViewHeader>
          <View style={styles.header}>
            <Icon480 name={icon} size="medium" />
            <TextBrand text={title?.text} fontSizeName="cat" />
            {otherOutcomes.map(({ text, color }) => (
              <TextPlain key={text} text={text} fontSize={14} color={color} />
            ))}
          </View>
        </ReceiptViewHeader>
        <ReceiptHolePanel />
        <ReceiptViewBody>
          <View style={styles.body}>
            {rejected.map((item, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a receipt never changes
              <BulkReceiptItem key={index} item={item} isRefused />
            ))}
            {succeeded.map((item, index) => (
              <BulkReceiptItem
                // biome-ignore lint/suspicious/noArrayIndexKey: a receipt never changes
                key={index}
                item={item}
                withBorder={index < succeeded.length - 1}
              />
            ))}
          </View>
        </ReceiptViewBody>
      </ReceiptView>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', paddingHorizontal: 20, paddingTop: 20, paddingBottom: 10 },
  body: { paddingTop: 10 },
});
