import type { ReactNode } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { ListBoxBackground, type ListBoxBackgroundProps } from './ListBoxBackground';

export type ListBoxTouchProps = Omit<TouchableOpacityProps, 'children'> & {
  children?: ReactNode;
  backgroundProps?: Omit<ListBoxBackgroundProps, 'children' | 'height'>;
  boxHeight?: number;
};

/** A card that is pressed as a whole. */
export const ListBoxTouch = ({
  children,
  backgroundProps,
  boxHeight,
  ...touchableProps
}: ListBoxTouchProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={ACTIVE_OPACITY_SUBTLE}
    {...touchableProps}
  >
    <ListBoxBackground {...backgroundProps} height={boxHeight}>
      {children}
    </ListBoxBackground>
  </TouchableOpacity>
);
