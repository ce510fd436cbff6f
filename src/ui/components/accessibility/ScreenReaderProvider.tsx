import type { ReactNode } from 'react';

export const ScreenReaderProvider = ({ children }: { children: ReactNode }) => children;
