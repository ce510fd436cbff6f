import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './types';

export const PdfView = ({ source, pageGap, onLinkPress, onUnreadable, ...props }: PdfViewProps) => (
  <Pdf
    {...props}
    source={{ uri: source, cache: false }}
    spacing={pageGap}
    onPressLink={onLinkPress}
    onError={onUnreadable}
    trustAllCerts={false}
  />
);
