import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ReceiptContainer } from '~/ui/components/receipt/ReceiptContainer';
import { receiptShadow } from '~/ui/components/receipt/receiptMeasures';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { backgroundColor?: string; children?: ReactNode };

/** The paper of a receipt: a header, a seam with holes and a body. */
export const ReceiptView = ReceiptContainer;

export const ReceiptViewHeader = ({
  backgroundColor = colorScheme.staticColors.white.color,
  children,
}: Props) => <View style={[receiptShadow, { backgroundColor }]}>{children}</View>;

export const ReceiptViewBody = ({
  backgroundColor = colorScheme.mutedColors.mute1.bg.color,
  children,
}: Props) => <View style={[receiptShadow, { backgroundColor }]}>{children}</View>;
