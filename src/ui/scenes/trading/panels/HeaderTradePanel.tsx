import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

export const NEXTUP_HEADER_HEIGHT = 60;

type Props = {
  /** Whether a press on it would open the panel. */
  enabled: boolean;
  /** Shown while the panel is the next one to open, in place of the summary. */
  text: string;
  isNext: boolean;
  /** Sums up what was chosen in the panel. */
  children?: ReactNode;
};

/** The header of a panel with a part of an order. */
export const HeaderTradePanel = ({ enabled, text, isNext, children }: Props) => (
  <View style={[styles.header, { opacity: enabled ? 1 : 0.5 }]}>
    <TransitionFade show={isNext} style={styles.next}>
      <TextPlain text={text} color={colorScheme.commonColors.investment.fg.color} />
    </TransitionFade>
    <TransitionFade show={!isNext}>{children}</TransitionFade>
  </View>
);

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  next: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: NEXTUP_HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
