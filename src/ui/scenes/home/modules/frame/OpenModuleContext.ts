import { createContext } from 'react';

/** Opens the module at a position of the dashboard. */
export const OpenModuleContext = createContext((_index: number) => {});
