import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import Pdf from 'react-native-pdf';
import type { PdfViewProps } from './types';

/** By default it would count up to 100 per cent, in the time that a short file takes. */
const renderNothing = () => <></>;

export const PdfView = ({ source, pageGap, onLinkPress, onUnreadable, ...props }: PdfViewProps) => {
  // The viewer reads files only. Without a name it would first hash the whole document in script.
  const [cacheFileName] = useState(() => `documents/${randomUUID()}.pdf`);
  return (
    <Pdf
      {...props}
      source={{ uri: source, cache: false, cacheFileName }}
      spacing={pageGap}
      onPressLink={onLinkPress}
      onError={onUnreadable}
      renderActivityIndicator={renderNothing}
      trustAllCerts={false}
    />
  );
};
