import type { ComponentProps } from 'react';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { LIST_ROW_DEFAULT_MIN_HEIGHT } from '~/ui/components/list-rows/listRowMeasures';

/** A row in a box of its own, which opens a further screen. */
export const BoxListRowNavigation = (props: ComponentProps<typeof ListRowStackNavigator>) => (
  <ListBoxBackground height={LIST_ROW_DEFAULT_MIN_HEIGHT}>
    <ListRowStackNavigator border={false} insideBox {...props} titleFontWeight="bold" />
  </ListBoxBackground>
);
