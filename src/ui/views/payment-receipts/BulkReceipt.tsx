import { ScrollView, StyleSheet, View } from 'react-native';
import type { SigningBundleReceipt } from '~/api/types/signing';
import type { GeneralLabels } from '~/content/dataContext/GeneralLabels';
import { compileReceiptStatus } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useInert } from '~/platform/inert/useInert';
import { Icon480 } from '~/ui/components/icons/Icon480';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';
import { ReceiptHolePanel } from '~/ui/components/receipt/ReceiptHolePanel';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BulkReceiptItem } from './BulkReceiptItem';
import { ReceiptView, ReceiptViewBody, ReceiptViewHeader } from './ReceiptView';

const fillCount = (template: string, items: readonly unknown[]) =>
  compileReceiptStatus(template, { count: String(items.length) });

const getTitle = ({ succeeded, rejected }: SigningBundleReceipt, labels: GeneralLabels) => {
  if (succeeded.length === 0) {
    return labels.receiptRejectedLabel;
  }
  return rejected.length === 0
    ? labels.receiptSucceededLabel
    : fillCount(labels.receiptSucceededCountLabel, succeeded);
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
  const scrollView = useInert(!receipt, true);
  if (!receipt) {
    return null;
  }
  const { succeeded, rejected } = receipt;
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
            <TextBrand text={getTitle(receipt, generalLabels)} fontSizeName="cat" />
            {succeeded.length > 0 && rejected.length > 0 && (
              <TextPlain
                text={fillCount(generalLabels.receiptRejectedCountLabel, rejected)}
                fontSize={14}
                color={colorScheme.spotColors.red.color}
              />
            )}
          </View>
        </ReceiptViewHeader>
        <ReceiptHolePanel />
        <ReceiptViewBody>
          <View style={styles.body}>
            {rejected.map((item, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a receipt never changes
              <BulkReceiptItem key={index} item={item} />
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
