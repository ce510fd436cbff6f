import type { RefObject } from 'react';

export type ScreenReader = {
  isEnabled(): Promise<boolean>;
  subscribe(onChange: (isEnabled: boolean) => void): () => void;
  /** Does nothing while the element is not drawn. */
  setFocus(element: RefObject<unknown>): void;
  /** Says a text, if a screen reader is on. */
  announce(text: string): void;
};
