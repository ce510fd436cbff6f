import { randomUUID } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import { useEffect, useState } from 'react';
import Pdf from 'react-native-pdf';
import { temporaryFiles } from '~/platform/temporaryFiles/temporaryFiles';
import type { PdfViewProps } from './types';

/** By default it would count up to 100 per cent, in the time that a short file takes. */
const renderNothing = () => <></>;

export const PdfView = ({ source, pageGap, onLinkPress, onUnreadable, ...props }: PdfViewProps) => {
  // The viewer reads files only. Without a name it would first hash the whole document in script.
  const [cacheFileName] = useState(() => `documents/${randomUUID()}.pdf`);
  // It lies there in clear, and an app that the phone ends has no logout.
  useEffect(
    () => () => temporaryFiles.delete(new File(Paths.cache, cacheFileName).uri),
    [cacheFileName],
  );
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
