import { StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { TextComp } from '~/ui/components/text/TextComp';
import { PanelNumbers } from './PanelNumbers';
import { PanelRows } from './PanelRows';

type Props = { panel: PanelRecord; color: string; addHeaderHeight: () => void };

export const Panel3 = ({ panel, color, addHeaderHeight }: Props) => (
  <StackPanelStandard color={color}>
    <View style={styles.header}>
      <TextComp text="small header" fontSize={11} color="black" />
      <PanelNumbers panel={panel} color="black" />
    </View>
    <ButtonShy title="Reset position" color="white" onPress={panel.resetPanelPosition} />
    <ButtonShy title="Add headerHeight" color="white" onPress={addHeaderHeight} />
    <PanelRows panel={panel} />
  </StackPanelStandard>
);

const styles = StyleSheet.create({ header: { alignItems: 'center', paddingTop: 10 } });
