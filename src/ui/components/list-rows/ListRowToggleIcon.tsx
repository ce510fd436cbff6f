/*
 * Shows a state at the right end of a pressable row by fading between two icons. The caller owns
 * `active`: a press only calls `onPress`, and the icons change when the new state comes in. The
 * state also goes to screen readers as `selected`, in place of any `accessibilityState` from the
 * caller.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CrossFader } from '~/ui/components/animation/CrossFader';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { ListRowTouch, type ListRowTouchProps } from './ListRowTouch';
import { TouchIcon, TouchIconContainer } from './TouchIconContainer';

export type ListRowToggleIconProps = Omit<ListRowTouchProps, 'renderRightComponent'> & {
  active: boolean;
  activeIcon?: IconN80Name;
  inactiveIcon?: IconN80Name;
  toggleAnimationProps?: ComponentProps<typeof CrossFader>['animationProps'];
};

/**
 * Kept outside the component, so that rows without a timing of their own pass the same object on
 * each render.
 */
const defaultFade = { durationIn: 200, delayIn: 100, durationOut: 200 };

/** A row with one icon while it is active, and another or none while it is not. */
export const ListRowToggleIcon = ({
  active,
  activeIcon = 'checkmark',
  inactiveIcon,
  toggleAnimationProps = defaultFade,
  ...rowProps
}: ListRowToggleIconProps) => (
  <ListRowTouch
    {...rowProps}
    accessibilityState={{ selected: active }}
    renderRightComponent={({ color }) => {
      // Returns a function because CrossFader takes a renderer for each slot. Without an icon name
      // the slot stays empty.
      const renderIcon = (iconName?: IconN80Name) => () =>
        iconName ? <TouchIcon iconName={iconName} color={color} /> : null;
      return (
        <TouchIconContainer>
          <CrossFader
            toggle={active}
            renderSlotA={renderIcon(activeIcon)}
            renderSlotB={renderIcon(inactiveIcon)}
            animationProps={toggleAnimationProps}
            style={styles.icons}
          />
        </TouchIconContainer>
      );
    }}
  />
);

const styles = StyleSheet.create({ icons: { height: 20 } });
