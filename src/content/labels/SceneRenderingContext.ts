import { createContext } from 'react';

/** The id of the rendering that the surrounding scene takes its labels from. */
export const SceneRenderingContext = createContext<string | undefined>(undefined);
