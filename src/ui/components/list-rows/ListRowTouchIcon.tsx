/*
 * Adds an icon to the right end of a pressable row, optionally with a press of its own. `testID`
 * goes to the icon's container and not to the row.
 */
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { ListRowTouch, type ListRowTouchProps } from './ListRowTouch';
import { TouchIcon, TouchIconContainer } from './TouchIconContainer';

export type ListRowTouchIconProps = ListRowTouchProps & {
  iconName: IconN80Name;
  /** Of the icon alone. */
  onIconPress?: () => unknown;
};

/**
 * `disabled` has to reach the container too, because the icon's press is separate from the row's
 * and would otherwise still fire.
 */
export const ListRowTouchIcon = ({
  iconName,
  onIconPress,
  testID,
  ...rowProps
}: ListRowTouchIconProps) => (
  <ListRowTouch
    renderRightComponent={({ color }) => (
      <TouchIconContainer
        testID={testID}
        insideBox={rowProps.insideBox}
        onPress={onIconPress}
        disableOnPress={rowProps.disabled}
      >
        <TouchIcon iconName={iconName} color={color} />
      </TouchIconContainer>
    )}
    {...rowProps}
  />
);
