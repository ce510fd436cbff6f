import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBundleReceiptResponse } from '~/api/guards/signableGuards';
import type { SigningBundleReceipt } from '~/api/types/signing';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useArrival } from '~/platform/inert/useInert';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { Receipt, type ReceiptCardContent } from '~/ui/components/receipt/Receipt';
import {
  RECEIPT_BASE_HEIGHT,
  RECEIPT_BODY_LINE_HEIGHT,
} from '~/ui/components/receipt/receiptMeasures';
import { Slit } from '~/ui/components/receipt/Slit';
import { BulkReceipt } from './BulkReceipt';
import { PaymentSaveForLaterReceipt } from './PaymentSaveForLaterReceipt';

export type PaymentReceipt = SigningBundleReceipt | ReceiptCardContent;

/** Until a receipt has been laid out. */
const estimateHeight = (receipt: PaymentReceipt) => {
  const lines = isBundleReceiptResponse(receipt)
    ? receipt.succeeded.length + receipt.rejected.length
    : receipt.details.length;
  return RECEIPT_BASE_HEIGHT + lines * RECEIPT_BODY_LINE_HEIGHT;
};

/** Kept free for the closer above the receipt, and for the button that rises under it. */
const CLOSER_HEIGHT = 60;
const BUTTON_HEIGHT = 120;

/** Between the receipt and the button, where there is room for it. */
const GAP = 10;

/** From the slit to the receipt that has come out. */
const RECEIPT_OFFSET = 20;

/** On low screens the receipt comes out higher, so that its end is seen. */
const useReceiptTop = (receiptHeight: number) => {
  const { height } = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  const roomAbove = height - bottom - BUTTON_HEIGHT - GAP - RECEIPT_OFFSET - receiptHeight;
  return Math.min(height * 0.3, Math.max(top + CLOSER_HEIGHT, roomAbove));
};

/** What the button covers of a long receipt can be scrolled above it. */
const useCoveredHeight = () => RECEIPT_OFFSET + BUTTON_HEIGHT + useSafeAreaInsets().bottom;

type CardProps = { receipt: ReceiptCardContent; onHeightChange: (height: number) => void };

const PaymentReceiptCard = ({ receipt, onHeightChange }: CardProps) => {
  const { generalLabels } = useLabelProvider();
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const paddingBottom = useCoveredHeight();
  const { title, titleNumber, subtitle, details } = receipt;
  const { accessibilityPaymentIsApproved } = generalLabels;
  // The receipt comes long after the press, and a browser doesn't tell that its title has to say it.
  useAnnouncement(accessibilityPaymentIsApproved);
  return (
    <ScrollView contentContainerStyle={[styles.card, { paddingBottom }]}>
      <View onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}>
        <Receipt
          title={isScreenReaderEnabled ? accessibilityPaymentIsApproved : title}
          titleNumber={titleNumber}
          subtitle={subtitle}
          details={details}
        />
      </View>
    </ScrollView>
  );
};

type Props = {
  receipt?: PaymentReceipt;
  /** 0 while the receipt is hidden, 1 when it has come out. */
  receiptAnimatedValue: SharedValue<number>;
  /** The payment waits in the outbox and has not been signed. */
  saveForLater?: boolean;
  saveForLaterTitle: string;
  saveForLaterButtonTitle: string;
  onNewTransferButtonPress: () => void;
};

/** Where a payment form shows what has become of the payment. */
export const PaymentResponseView = ({
  receipt,
  receiptAnimatedValue,
  saveForLater = false,
  saveForLaterTitle,
  saveForLaterButtonTitle,
  onNewTransferButtonPress,
}: Props) => {
  const [drawnHeight, setDrawnHeight] = useState<number>();
  const receiptHeight = (!saveForLater && drawnHeight) || (receipt ? estimateHeight(receipt) : 0);
  const top = useReceiptTop(receiptHeight);
  const coveredHeight = useCoveredHeight();
  const receiptStyle = useAnimatedStyle(() => {
    const progress = receiptAnimatedValue.get();
    return {
      opacity: progress,
      transform: [{ translateY: (RECEIPT_OFFSET + receiptHeight) * progress - receiptHeight }],
    };
  });
  const area = useArrival(!receipt);
  if (!receipt) {
    return null;
  }

  const renderReceipt = () => {
    if (saveForLater) {
      return (
        <PaymentSaveForLaterReceipt
          title={saveForLaterTitle}
          buttonTitle={saveForLaterButtonTitle}
          onPress={onNewTransferButtonPress}
        />
      );
    }
    return isBundleReceiptResponse(receipt) ? (
      <BulkReceipt
        receipt={receipt}
        icon="moneyCheckmark"
        coveredHeight={coveredHeight}
        onHeightChange={setDrawnHeight}
      />
    ) : (
      <PaymentReceiptCard receipt={receipt} onHeightChange={setDrawnHeight} />
    );
  };
  return (
    <View ref={area} style={[styles.area, { top }]}>
      <View style={styles.box}>
        <Animated.View style={[styles.receipt, receiptStyle]}>{renderReceipt()}</Animated.View>
      </View>
      <View style={styles.slit}>
        <Slit animatedValue={receiptAnimatedValue} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: StyleSheet.absoluteFill,
  box: { flex: 1, overflow: 'hidden' },
  receipt: { flex: 1 },
  slit: { position: 'absolute', top: 0, left: 20, right: 20, pointerEvents: 'none' },
  card: { paddingHorizontal: 40 },
});
