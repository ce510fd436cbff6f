import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Transition } from './Transition';

type Props = {
  isCollapsed: boolean;
  /** How far the panel drops. */
  distance: number;
  isCurrent: boolean;
  children: ReactNode;
};

const collapseSpring = { damping: 100, stiffness: 199 };

/** Drops a filled panel until only a sliver of it is left. */
export const PanelTransitionContainer = ({ isCollapsed, distance, isCurrent, children }: Props) => (
  <Transition
    active={isCollapsed}
    springConfigIn={collapseSpring}
    animatedStyle={(progress) => {
      'worklet';
      return { transform: [{ translateY: progress * distance }] };
    }}
    pointerEvents={isCurrent ? 'auto' : 'box-none'}
    style={StyleSheet.absoluteFill}
  >
    {children}
  </Transition>
);
