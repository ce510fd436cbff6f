import { StyleSheet, View } from 'react-native';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Header } from './Header';

type Props = { panel: PanelRecord; isEnabled: boolean };

export const Panel1 = ({ panel, isEnabled }: Props) => (
  <StackPanelStandard color={colorScheme.commonColors.dashboard.bg.color}>
    <View style={styles.space} />
    <Header panel={panel} enabled={isEnabled} color={colorScheme.commonColors.dashboard.fg.color} />
  </StackPanelStandard>
);

const styles = StyleSheet.create({ space: { height: 40 } });
