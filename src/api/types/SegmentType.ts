export const SegmentType = {
  PRIVATE: 'private',
  BUSINESS: 'business',
} as const;
export type SegmentType = (typeof SegmentType)[keyof typeof SegmentType];
