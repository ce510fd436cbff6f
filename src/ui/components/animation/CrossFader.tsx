import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';

type Props = {
  renderSlotA: () => ReactNode;
  renderSlotB: () => ReactNode;
  /** Shows slot A, otherwise slot B. */
  toggle: boolean;
  style?: StyleProp<ViewStyle>;
  animationProps?: {
    durationIn?: number;
    durationOut?: number;
    delayIn?: number;
    delayOut?: number;
  };
  styleSlotA?: StyleProp<ViewStyle>;
  styleSlotB?: StyleProp<ViewStyle>;
};

/** Two contents in one place, of which one is seen. */
export const CrossFader = ({
  renderSlotA,
  renderSlotB,
  toggle,
  style,
  animationProps,
  styleSlotA,
  styleSlotB,
}: Props) => (
  <View style={style}>
    <FadeGroup
      {...animationProps}
      keepChildStaged
      show={toggle}
      style={[StyleSheet.absoluteFill, styleSlotA]}
    >
      {renderSlotA()}
    </FadeGroup>
    <FadeGroup
      {...animationProps}
      keepChildStaged
      show={!toggle}
      style={[StyleSheet.absoluteFill, styleSlotB]}
    >
      {renderSlotB()}
    </FadeGroup>
  </View>
);
