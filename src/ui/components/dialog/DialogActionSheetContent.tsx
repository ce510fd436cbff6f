/*
 * Draws the card of an action sheet: a header with a close button above a scrolling list of
 * actions. It holds no state of its own; a pressed row reports its id through `onActionPress`, and
 * the close button calls `onDismiss`. The shared `animatedValue` drives a fade of the header and
 * the rows, while the card behind them keeps its full opacity.
 */
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ACTIVE_OPACITY, DISABLED_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { BottomDrawerHeader } from '~/ui/components/headers/BottomDrawerHeader';
import { OVERLAY_ROUNDED_CORNER_RADIUS } from '~/ui/components/headers/navigationSizes';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ActionSheetAction, ActionSheetOptions, DialogId } from './DialogOptions';
import { DIALOG_MARGIN_BOTTOM, DIALOG_MARGIN_HORIZONTAL } from './dialogConstants';
import { useDetailsLabels } from './useDetailsLabels';

/**
 * Used both for the style of a row and for the distance over which the content fades, so the two
 * stay in step.
 */
const ROW_HEIGHT = 53;

type Props = {
  options: ActionSheetOptions;
  /** How far the sheet is from its place. */
  animatedValue: SharedValue<number>;
  onActionPress: (id: DialogId) => void;
  onDismiss: () => void;
};

type RowProps = { action: ActionSheetAction; onPress: () => void };

/**
 * A disabled row stays visible but dimmed, and its press handler does not run. Without a `testID`
 * the action's id serves as one, turned into a string. Rows with an icon start at 24 instead of
 * 30.
 */
const ActionRow = ({
  action: { id, title, icon, disabled = false, testID },
  onPress,
}: RowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY}
    disabled={disabled}
    onPress={onPress}
    testID={testID ?? String(id)}
    style={{ opacity: disabled ? DISABLED_OPACITY : 1 }}
  >
    <View style={[styles.row, { paddingHorizontal: icon ? 24 : 30 }]}>
      {icon && <Icon80 name={icon} style={styles.icon} />}
      <TextPlain text={title} accessibilityRole={undefined} style={styles.rowTitle} />
    </View>
  </TouchableOpacity>
);

/**
 * The key of a row includes the type of its id, so that the number 1 and the string "1" remain two
 * different rows. Ids of the same type must be unique within a sheet.
 */
export const DialogActionSheetContent = ({
  options: { title, actions },
  animatedValue,
  onActionPress,
  onDismiss,
}: Props) => {
  const insets = useSafeAreaInsets();
  const labels = useDetailsLabels();
  // Counts at least one row, because with no actions the range of the fade would shrink to
  // nothing.
  const listHeight = ROW_HEIGHT * Math.max(actions.length, 1);
  // With three actions the range is 159: at a distance of 0 the content is opaque, at 79.5 its
  // opacity is 0.6, and from 159 on it stays at 0.2. Clamping also keeps it at 1 when the sheet is
  // pulled above its place and the distance turns negative.
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedValue.get(), [0, listHeight], [1, 0.2], Extrapolation.CLAMP),
  }));

  // The card is a separate absolute view, drawn first so that it lies behind the column and
  // outside its fade. The top margin includes the safe area, which keeps a tall sheet below the
  // status bar.
  return (
    <View style={[styles.container, { marginTop: insets.top + DIALOG_MARGIN_BOTTOM }]}>
      <View
        style={[
          styles.card,
          { backgroundColor: colorScheme.mutedColors.mute1.bg.color },
          createDropShadow(
            { shadowOffset: { width: 0, height: 5 }, shadowRadius: 3 },
            { borderWidth: 1, borderColor: colorScheme.foregroundColors.dark.shade2 },
          ),
        ]}
      />
      <Animated.View pointerEvents="box-none" style={[styles.column, fade]}>
        <View style={styles.header}>
          <BottomDrawerHeader
            title={title}
            onCloseButtonPress={onDismiss}
            closeButtonLabel={labels.accessibilityNavigationCloseButton}
          />
        </View>
        <ScrollView
          alwaysBounceVertical={false}
          style={styles.list}
          contentContainerStyle={styles.rows}
        >
          {actions.map((action) => (
            <ActionRow
              key={`${typeof action.id} ${action.id}`}
              action={action}
              onPress={() => onActionPress(action.id)}
            />
          ))}
        </ScrollView>
      </Animated.View>
    </View>
  );
};

/**
 * Container and column may both shrink, so a long list is squeezed and scrolls instead of running
 * out of the window. The list must not grow either, since a `ScrollView` would otherwise fill the
 * free height and stretch the card of a short sheet.
 */
const styles = StyleSheet.create({
  container: { pointerEvents: 'box-none', flexShrink: 1 },
  card: {
    pointerEvents: 'none',
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: DIALOG_MARGIN_HORIZONTAL,
    right: DIALOG_MARGIN_HORIZONTAL,
    borderRadius: OVERLAY_ROUNDED_CORNER_RADIUS,
  },
  column: { flexShrink: 1, paddingBottom: 20 },
  header: { pointerEvents: 'box-none', paddingHorizontal: DIALOG_MARGIN_HORIZONTAL },
  list: { flexGrow: 0, marginHorizontal: DIALOG_MARGIN_HORIZONTAL },
  rows: { paddingTop: 14, paddingBottom: 3 },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 16 },
  rowTitle: { flexShrink: 1 },
});
