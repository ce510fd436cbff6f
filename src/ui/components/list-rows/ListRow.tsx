/*
 * Lays out one row from left to right: an icon or badge, then texts or custom content, then an
 * optional right part, with a thin border below. It has no touch handling of its own; a wrapper
 * such as ListRowTouch catches the presses and hands in `pressed`. The text colour is settled here
 * once and passed to the icon, the texts and both render callbacks, so that the parts match. Props
 * that are not taken out by name travel on to ListRowText.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { useToggleAnimatedValue } from '~/ui/components/animation/useToggleAnimatedValue';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { styling } from '~/ui/components/layout/styling';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ListRowText, type ListRowTextProps } from './ListRowText';
import { ListRowTitleIcon, type ListRowTitleIconProps } from './ListRowTitleIcon';
import { LIST_ROW_DEFAULT_MIN_HEIGHT } from './listRowMeasures';

/**
 * Receives the row's colour with the default already filled in, so a custom part need not know the
 * colour scheme.
 */
type RenderRowPart = (part: { color: string }) => ReactNode;

/**
 * ListRow takes each of these out by name for its outer view. One left in the rest would end up in
 * ListRowText, which ignores it.
 */
type AccessibilityProps = Pick<
  ViewProps,
  | 'accessible'
  | 'accessibilityLabel'
  | 'accessibilityRole'
  | 'accessibilityHint'
  | 'accessibilityState'
  | 'accessibilityValue'
  | 'accessibilityActions'
  | 'onAccessibilityAction'
  | 'onAccessibilityTap'
>;

export type ListRowProps = AccessibilityProps &
  ListRowTextProps &
  ListRowTitleIconProps & {
    disabled?: boolean;
    pressed?: boolean;
    /**
     * With this given, the row's right padding drops to 0, so the part has to bring its own
     * distance to the edge.
     */
    renderRightComponent?: RenderRowPart;
    /** Takes the place of the texts. */
    renderContentComponent?: RenderRowPart;
    /** The row lies in the box of a form. */
    insideBox?: boolean;
    /**
     * Longer texts make the row taller, and the border comes on top: with the default of 82 a
     * bordered row is at least 83 high.
     */
    minHeight?: number;
    border?: boolean;
    /** The border runs the full width. */
    stretchBorder?: boolean;
    borderColor?: string;
  };

const useActiveOpacityValue = (isDimmed: boolean) =>
  useToggleAnimatedValue(isDimmed, { stiffness: 2000, damping: 100 });

/** A full-width row of a list, a menu or a form. */
export const ListRow = ({
  accessible,
  accessibilityLabel,
  accessibilityRole,
  accessibilityHint,
  accessibilityState,
  accessibilityValue,
  accessibilityActions,
  onAccessibilityAction,
  onAccessibilityTap,
  disabled = false,
  pressed = false,
  renderRightComponent,
  renderContentComponent,
  insideBox = false,
  minHeight = LIST_ROW_DEFAULT_MIN_HEIGHT,
  border = true,
  stretchBorder = false,
  borderColor = colorScheme.foregroundColors.dark.shade1,
  color = colorScheme.foregroundColors.dark.color,
  titleIcon,
  titleIconColor,
  titleBadge,
  titleBadgeUrl,
  ...textProps
}: ListRowProps) => {
  // One value serves both states, so a disabled row that is also pressed does not fade twice. It
  // is mapped below from 0 and 1 to an opacity of 1 and ACTIVE_OPACITY. The border lies outside
  // the animated view and does not fade.
  const dimming = useActiveOpacityValue(disabled || pressed);
  const { paddingHorizontal } = styling.listItem;
  // An icon without a badge starts 4 further left than this: in a box that makes 20 for texts or a
  // badge, and 16 for an icon.
  const paddingLeft = insideBox ? 20 : paddingHorizontal;
  return (
    <View
      {...{
        accessible,
        accessibilityLabel,
        accessibilityRole,
        accessibilityHint,
        accessibilityValue,
        accessibilityActions,
        onAccessibilityAction,
        onAccessibilityTap,
      }}
      {...toAriaState(accessibilityState)}
    >
      <Animated.View
        style={[
          styles.row,
          {
            minHeight,
            paddingLeft: titleIcon && !titleBadge ? paddingLeft - 4 : paddingLeft,
            paddingRight: renderRightComponent ? 0 : paddingHorizontal,
            opacity: dimming.interpolate({ inputRange: [0, 1], outputRange: [1, ACTIVE_OPACITY] }),
          },
        ]}
      >
        <ListRowTitleIcon
          {...{ titleIcon, titleIconColor, titleBadge, titleBadgeUrl, color }}
          titleAlign={textProps.titleAlign}
        />
        {renderContentComponent ? (
          <View style={styles.content}>{renderContentComponent({ color })}</View>
        ) : (
          <ListRowText {...textProps} color={color} hasRightPart={Boolean(renderRightComponent)} />
        )}
        {renderRightComponent?.({ color })}
      </Animated.View>
      {border && titleBadge === undefined ? (
        <View
          style={{
            height: 1,
            backgroundColor: borderColor,
            marginHorizontal: stretchBorder ? 0 : paddingHorizontal,
          }}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  content: { flex: 1, justifyContent: 'center' },
});
