import type { ReactNode } from 'react';

/** Unlike `&&`, it never draws a 0. */
export const Conditional = ({ onlyIf, children }: { onlyIf: unknown; children?: ReactNode }) =>
  onlyIf ? children : null;
