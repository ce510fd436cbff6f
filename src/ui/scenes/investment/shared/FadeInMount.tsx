import type { ReactNode } from 'react';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

/** So many rows of a list fade in; those below are out of sight at first. */
export const FADING_ROWS = 6;

type Props = { enabled?: boolean; children: ReactNode };

export const FadeInMount = ({ enabled = true, children }: Props) =>
  enabled ? (
    <TransitionFade show softMount>
      {children}
    </TransitionFade>
  ) : (
    children
  );
