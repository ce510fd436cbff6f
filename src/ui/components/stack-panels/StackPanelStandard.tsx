import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = ViewProps & {
  color: string;
  noBorderRadius?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Android clips what lies in a panel, and then needs its colour inside. */
const isClipped = platformSelect({ android: true, ios: false });

/** Browsers scroll down to all that lies below the panel, except for shadows. */
const getExtensionColor = (color: string) =>
  platformSelect<ViewStyle>({
    android: { backgroundColor: color },
    ios: { backgroundColor: color },
    web: { top: '50%', bottom: 0, boxShadow: `0 200px ${color}` },
  });

/** The surface of a panel. */
export const StackPanelStandard = ({
  color,
  noBorderRadius = false,
  children,
  style,
  ...boxProps
}: Props) => {
  const background = { backgroundColor: color };
  return (
    <View
      {...boxProps}
      style={[
        styles.panel,
        !noBorderRadius && styles.rounded,
        isClipped ? styles.clipped : background,
        style,
      ]}
    >
      <View style={[styles.extension, getExtensionColor(color)]} />
      {isClipped ? <View style={[styles.fill, background]}>{children}</View> : children}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: {
    flex: 1,
    ...createDropShadow(
      {
        shadowColor: colorScheme.staticColors.black.color,
        shadowOffset: { width: 0, height: -4 },
        shadowRadius: 6,
        shadowOpacity: 0.26,
      },
      { elevation: 2 },
    ),
  },
  rounded: { borderTopLeftRadius: 28, borderTopRightRadius: 28 },
  clipped: { overflow: 'hidden' },
  // The panel's colour goes on below it while it is pulled or springs.
  extension: { position: 'absolute', top: '100%', bottom: '-80%', width: '100%' },
});
