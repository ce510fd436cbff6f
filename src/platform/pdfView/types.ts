import type { StyleProp, ViewStyle } from 'react-native';

/** Browsers show documents with a viewer of their own, which has its own layout and links. */
export type PdfViewProps = {
  /** A web address or a data URI. */
  source: string;
  pageGap?: number;
  scale?: number;
  minScale?: number;
  onLinkPress?: (url: string) => void;
  /** What it was given is no document, or a damaged one. */
  onUnreadable?: () => void;
  style?: StyleProp<ViewStyle>;
};
