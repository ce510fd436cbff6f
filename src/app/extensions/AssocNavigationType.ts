/** The kinds of stack in which an extension can have a scene shown. */
export const AssocNavigationType = {
  STACK: 'stack',
  HUB_SPOKE: 'hubSpoke',
  OVERLAY: 'overlay',
} as const;
export type AssocNavigationType = (typeof AssocNavigationType)[keyof typeof AssocNavigationType];
