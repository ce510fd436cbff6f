import { createContext } from 'react';
import type { VyxApi } from '~/api/client/VyxApi';

export const ApiContext = createContext<VyxApi | undefined>(undefined);
export const ApiProvider = ApiContext.Provider;
