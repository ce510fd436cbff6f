import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Props = { dismissed: boolean; onRemove: () => void; children: ReactNode };

const DURATION = 400;

/** Lies over the other views while they change places. */
export const StatusFadeView = ({ dismissed, onRemove, children }: Props) => (
  <TransitionFade
    softMount
    show={!dismissed}
    durationIn={DURATION}
    durationOut={DURATION}
    onFadeOutComplete={onRemove}
    style={StyleSheet.absoluteFill}
  >
    {children}
  </TransitionFade>
);
