import { ListRowTouchIcon, type ListRowTouchIconProps } from './ListRowTouchIcon';

/** A row that opens a further screen. */
export const ListRowStackNavigator = (props: Omit<ListRowTouchIconProps, 'iconName'>) => (
  <ListRowTouchIcon {...props} iconName="chevronRight" />
);
