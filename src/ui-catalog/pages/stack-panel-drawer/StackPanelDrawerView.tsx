import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelDrawer } from '~/ui/components/stack-panels/StackPanelDrawer';
import { TextComp } from '~/ui/components/text/TextComp';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { testColors } from '~/ui-catalog/kit/testColors';
import { getPanelConfigations } from './getPanelConfigations';
import { Panel1 } from './Panel1';
import { Panel2 } from './Panel2';
import { Panel3 } from './Panel3';

export const StackPanelDrawerView = () => {
  const { bottom, top } = useSafeAreaInsets();
  const [currentIndex, setCurrentIndex] = useState(0);
  const [completedIndex, setCompletedIndex] = useState(0);
  const [isCollapsed, setIsCollapsed] = useState(false);
  const [headerHeightC, setHeaderHeightC] = useState(80);
  // The controls lie over the first panel, whose colours differ from bank to bank.
  const controlColor = colorScheme.commonColors.dashboard.fg.color;
  const panelConfigurations = getPanelConfigations(bottom, headerHeightC);

  const renderPanel = (panel: PanelRecord, isEnabled: boolean) => {
    const color = testColors[panel.index]?.color ?? 'white';
    switch (panel.key) {
      case 'A':
        return <Panel1 panel={panel} isEnabled={isEnabled} />;
      case 'D':
        return <Panel3 panel={panel} color={color} addHeaderHeight={() => setHeaderHeightC(120)} />;
      default:
        return <Panel2 panel={panel} isEnabled={isEnabled} color={color} />;
    }
  };

  return (
    <View style={styles.page}>
      <StackPanelDrawer
        currentIndex={currentIndex}
        completedIndex={completedIndex}
        panelConfigurations={panelConfigurations}
        collapsedStackEnabled={isCollapsed}
        renderPanel={renderPanel}
        onChange={(_panel, index) => {
          setCurrentIndex(index);
          setCompletedIndex(Math.max(index, completedIndex));
        }}
        headerPressEnabled={() => true}
        accessibilityPanelNavigationLabel={(key) => `Navigate to: ${key}`}
      />
      <View style={[styles.controls, { top: top + 10 }]}>
        <TextComp text={`index:${currentIndex}`} color={controlColor} style={styles.index} />
        <View style={styles.column}>
          <TextComp
            text="completedIndex"
            fontSize={11}
            color={controlColor}
            style={styles.caption}
          />
          <View>
            {panelConfigurations.map(({ key, index }) => (
              <ButtonShy
                key={key}
                title={String(index)}
                color={index === completedIndex ? 'red' : controlColor}
                onPress={() => setCompletedIndex(index)}
              />
            ))}
          </View>
        </View>
      </View>
      <ButtonShy
        title={`collapsedStackEnabled: ${isCollapsed}`}
        color={isCollapsed ? 'red' : controlColor}
        onPress={() => setIsCollapsed(!isCollapsed)}
        wrapperStyle={[styles.collapse, { top: top + 10 }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  index: { pointerEvents: 'none', marginRight: 20 },
  controls: {
    position: 'absolute',
    right: 0,
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
  column: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  caption: {
    width: 90,
    marginRight: -40,
    textAlign: 'center',
    transform: [{ rotate: '-90deg' }],
    pointerEvents: 'none',
  },
  collapse: { position: 'absolute', left: 0 },
});
