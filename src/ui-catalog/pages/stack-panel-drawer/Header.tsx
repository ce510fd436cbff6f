import { StyleSheet, View } from 'react-native';
import { type PanelRecord, PositionState } from '~/ui/components/stack-panels/PanelConfiguration';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { PanelNumbers } from './PanelNumbers';

type Props = { panel: PanelRecord; enabled: boolean; color?: string };

export const Header = ({ panel, enabled, color = 'black' }: Props) => {
  const isWaiting =
    panel.positionState === PositionState.NEXTUP || panel.positionState === PositionState.INACTIVE;
  return (
    <View style={!enabled && styles.disabled}>
      <TransitionFade
        show={isWaiting}
        style={[styles.nextup, styles.centered, { height: panel.nextupHeight }]}
      >
        <PanelNumbers panel={panel} color={color} />
      </TransitionFade>
      <TransitionFade show={!isWaiting} style={[styles.centered, { height: panel.headerHeight }]}>
        <PanelNumbers panel={panel} color={color} />
      </TransitionFade>
    </View>
  );
};

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  nextup: { position: 'absolute', top: 0, left: 0, right: 0 },
  centered: { alignItems: 'center', justifyContent: 'center' },
});
