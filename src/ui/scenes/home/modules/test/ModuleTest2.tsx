/*
 * Draws a second test card, a caption over a translucent box, that asks to be opened when pressed.
 * The card holds no open state of its own: it hands its index to a function from the context.
 */
import { use } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { DashboardModuleProps } from '~/ui/scenes/home/modules/DashboardModule';
import { ModuleStandardAnimation } from '~/ui/scenes/home/modules/frame/ModuleStandardAnimation';
import { ModuleStandardBackground } from '~/ui/scenes/home/modules/frame/ModuleStandardBackground';
import { OpenModuleContext } from '~/ui/scenes/home/modules/frame/OpenModuleContext';

/** Shows in the component catalogue a card that grows and has nothing to show then. */
export const ModuleTest2 = (props: DashboardModuleProps) => {
  // The function comes from the nearest provider above the card, and without one the context's
  // default is used.
  const openModule = use(OpenModuleContext);
  // A touchable highlight takes exactly one child, hence the view around caption and box. With a
  // transparent underlay, the half opacity is what shows the press.
  return (
    <ModuleStandardAnimation {...props}>
      <ModuleStandardBackground>
        <TouchableHighlight
          accessibilityRole="button"
          activeOpacity={0.5}
          underlayColor="transparent"
          onPress={() => openModule(props.index)}
          style={styles.fill}
        >
          <View style={styles.content}>
            <TextPlain text="Test2" fontWeight="black" accessibilityRole={undefined} />
            <View style={styles.rest}>
              <View style={styles.box} />
            </View>
          </View>
        </TouchableHighlight>
      </ModuleStandardBackground>
    </ModuleStandardAnimation>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flex: 1, padding: 20 },
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { width: 200, height: 100, backgroundColor: 'rgba(0, 200, 0, 0.5)' },
});
