/** Which of the two rules for its header's height a panel follows. */
export const PanelHeaderSize = { SMALL: 'Small', NORMAL: 'Normal' } as const;
export type PanelHeaderSize = (typeof PanelHeaderSize)[keyof typeof PanelHeaderSize];

/** The height of what is seen of a panel while it is the next one, without the safe area. */
export const NEXTUP_HEADER_HEIGHT = 60;

export const HEADER_LINE_HEIGHT = 19;
const MIN_HEADER_HEIGHT = 80;

export const getStandardHeaderHeight = (lines: number) =>
  lines <= 3 ? MIN_HEADER_HEIGHT : HEADER_LINE_HEIGHT * lines + 48;

export const getSmallHeaderHeight = (lines: number) =>
  lines <= 2 ? MIN_HEADER_HEIGHT : HEADER_LINE_HEIGHT * lines + 29;
