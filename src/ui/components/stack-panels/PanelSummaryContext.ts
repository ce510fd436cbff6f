import { createContext, use, useEffect, useEffectEvent } from 'react';

/**
 * Takes what the header of a panel says. Beneath the next panel it is still seen, but not heard: the way
 * back to the panel says it instead.
 */
export const PanelSummaryContext = createContext<(summary: string) => void>(() => undefined);

type Row = { label?: string; value?: string };

export const usePanelSummary = (rows: readonly Row[]) => {
  const summary = rows
    .flatMap(({ label, value }) => [label, value])
    .filter(Boolean)
    .join(', ');
  const tell = useEffectEvent(use(PanelSummaryContext));
  useEffect(() => tell(summary), [summary]);
};
