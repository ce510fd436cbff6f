import type { ReactNode } from 'react';
import { isDev } from './deviceInfo';

/** For tools that no customer gets to see. */
export const DevelopmentUI = ({ children }: { children: ReactNode }) => (isDev() ? children : null);
