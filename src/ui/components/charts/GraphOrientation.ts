/** Whether the chart that fills the screen is away, or covers it. */
export const GraphOrientation = { PORTRAIT: 'Portrait', LANDSCAPE: 'Landscape' } as const;
export type GraphOrientation = (typeof GraphOrientation)[keyof typeof GraphOrientation];
