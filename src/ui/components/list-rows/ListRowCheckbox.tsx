import { ListRowToggleIcon, type ListRowToggleIconProps } from './ListRowToggleIcon';

/** A row that is ticked while it is active. */
export const ListRowCheckbox = (props: Omit<ListRowToggleIconProps, 'activeIcon'>) => (
  <ListRowToggleIcon {...props} activeIcon="checkmark" />
);
