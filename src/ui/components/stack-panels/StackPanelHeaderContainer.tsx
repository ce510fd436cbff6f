import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { PositionState } from './PanelConfiguration';
import { NEXTUP_HEADER_HEIGHT } from './panelHeaderHeights';

type Props = {
  /** Whether a press leads to the panel. */
  enabled: boolean;
  /** What the customer will do in the panel; shown while it is the next one. */
  text?: string;
  /** Sums the panel up. */
  children?: ReactNode;
  positionState: PositionState;
  headerHeight: number;
  color?: string;
  /** Of the mark that invites to pull the panel. */
  scrubColor?: string;
};

export const StackPanelHeaderContainer = ({
  enabled,
  text,
  children,
  positionState,
  headerHeight,
  color = colorScheme.commonColors.payment.fg.color,
  scrubColor = colorScheme.commonColors.payment.fg.shade8,
}: Props) => {
  const isWaiting =
    positionState === PositionState.NEXTUP || positionState === PositionState.INACTIVE;
  const top = useSafeAreaInsets().bottom > 0 ? 10 : 0;
  return (
    <View style={[styles.container, !enabled && styles.disabled]}>
      <TransitionFade
        show={isWaiting}
        durationIn={200}
        durationOut={100}
        style={[styles.layer, styles.centered, { top, height: NEXTUP_HEADER_HEIGHT }]}
      >
        <TextPlain text={text} color={color} />
      </TransitionFade>
      <TransitionFade
        show={!isWaiting}
        durationIn={200}
        durationOut={200}
        style={[styles.content, { height: headerHeight }]}
      >
        {children}
      </TransitionFade>
      <TransitionFade show={!isWaiting} style={[styles.layer, styles.centered, styles.grab]}>
        <View style={[styles.mark, { borderColor: scrubColor }]} />
      </TransitionFade>
    </View>
  );
};

const styles = StyleSheet.create({
  // Presses are taken above it; while the panel is open, they belong to the body beneath.
  container: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'none' },
  disabled: { opacity: 0.5 },
  layer: { position: 'absolute', left: 0, right: 0 },
  centered: { alignItems: 'center', justifyContent: 'center' },
  content: { width: '100%', justifyContent: 'center' },
  grab: { top: 0, height: 24 },
  mark: { width: 24, height: 5, borderTopWidth: 1, borderBottomWidth: 1 },
});
