/*
 * Places a module's content on the standard card. The content is laid out at screen width and
 * closed height, then scaled down to the card, while the animation moves card and content
 * together. Modules with a shared element are wrapped in a button that opens them by index; the
 * others handle presses themselves.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import { displayWidth } from '~/ui/components/layout/displaySize';
import {
  type DashboardModuleProps,
  DashboardModuleSizes,
  getModuleSize,
} from '~/ui/scenes/home/modules/DashboardModule';
import { useSharedModuleLayoutProps } from './dashboardLayout';
import { ModuleStandardAnimation } from './ModuleStandardAnimation';
import { ModuleStandardBackground } from './ModuleStandardBackground';
import { OpenModuleContext } from './OpenModuleContext';

type Props = DashboardModuleProps & { children?: ReactNode };

/** A card whose content is laid out as wide as the screen, and so can grow without a new layout. */
export const ModuleStandardContainer = ({ children, ...module }: Props) => {
  const semiSize = getModuleSize(module.cardSizeUni, DashboardModuleSizes.SEMI);
  const { semiHeight, centerStartScaleX } = useSharedModuleLayoutProps(
    semiSize,
    module.containerHeight,
  );
  const openModule = use(OpenModuleContext);
  // Scaling works from the centre, so the box is first centred in the slot: a slot of 200 and a
  // content height of 240 give a top of -20.
  const content = (
    <View
      style={[
        styles.content,
        {
          height: semiHeight,
          top: (semiSize - semiHeight) / 2,
          transform: [{ scale: centerStartScaleX }],
        },
      ]}
    >
      {children}
    </View>
  );
  // The background is drawn empty, with the content laid over it as a sibling, so the card's
  // margins do not narrow the content.
  return (
    <ModuleStandardAnimation {...module}>
      <ModuleStandardBackground />
      {module.module.sharedElement ? (
        // The dashboard itself opens what a finger taps. This is for keyboards and screen readers.
        <TouchableHighlight
          accessibilityRole="button"
          activeOpacity={0.5}
          underlayColor="transparent"
          onPress={() => openModule(module.index)}
          style={StyleSheet.absoluteFill}
        >
          {content}
        </TouchableHighlight>
      ) : (
        <View style={StyleSheet.absoluteFill}>{content}</View>
      )}
    </ModuleStandardAnimation>
  );
};

const styles = StyleSheet.create({
  content: { position: 'absolute', left: 0, width: displayWidth },
});
