import type { ReactNode } from 'react';

/** One page of a `CapsuleScrollContent`. */
export const TabScrollScreen = ({ children }: { children?: ReactNode }) => children;
