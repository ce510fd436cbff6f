import type { RefObject } from 'react';

export type ScreenReader = {
  isEnabled(): Promise<boolean>;
  subscribe(onChange: (isEnabled: boolean) => void): () => void;
  /** Does nothing while the element is not drawn. */
  setFocus(element: RefObject<unknown>): void;
};
