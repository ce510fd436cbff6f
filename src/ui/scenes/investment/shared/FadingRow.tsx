import type { ReactNode } from 'react';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

/** So many rows fade in; those below are out of sight at first. */
const FADING_ROWS = 6;

/** A row of a list of holdings. */
export const FadingRow = ({ index, children }: { index: number; children: ReactNode }) => (
  <TransitionFade show softMount={index < FADING_ROWS}>
    {children}
  </TransitionFade>
);
