import type { ReactNode } from 'react';
import type { VyxApi } from '~/api/client/VyxApi';

export const VyxApiProvider = ({ children }: { children: ReactNode }) => children;

/** Absent until the API clients exist. */
VyxApiProvider.api = undefined as VyxApi | undefined;
