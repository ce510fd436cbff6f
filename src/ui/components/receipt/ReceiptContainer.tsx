import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Keeps a receipt off the edges of its screen. */
export const ReceiptContainer = ({ children }: { children?: ReactNode }) => (
  <View style={{ padding: 30 }}>{children}</View>
);
