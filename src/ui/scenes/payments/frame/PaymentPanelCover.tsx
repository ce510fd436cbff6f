import type { ReactNode } from 'react';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SlidingLayer } from './SlidingLayer';

type Props = { panelCoverAnimatedValue: SharedValue<number>; children?: ReactNode };

/** Hides the form from its submission on; the receipt appears on it. */
export const PaymentPanelCover = ({ panelCoverAnimatedValue, children }: Props) => {
  const { height } = useSafeAreaFrame();
  const translateY = useDerivedValue(() => height * (1 - panelCoverAnimatedValue.get()));
  return (
    <SlidingLayer
      translateY={translateY}
      style={{ backgroundColor: colorScheme.mutedColors.mute1.bg.color }}
    >
      {children}
    </SlidingLayer>
  );
};
