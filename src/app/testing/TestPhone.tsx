import type { ReactNode } from 'react';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const frame = { x: 0, y: 0, width: 375, height: 812 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

/** Gives screens a size: in tests nothing has one, and some draw only what there is room for. */
export const TestPhone = ({ children }: { children: ReactNode }) => (
  <SafeAreaFrameContext value={frame}>
    <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
  </SafeAreaFrameContext>
);
