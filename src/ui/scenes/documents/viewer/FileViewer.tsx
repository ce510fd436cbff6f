import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { safelyOpenUrlInAppBrowser } from '~/base/helpers/safelyOpenUrlInAppBrowser';
import { PdfView } from '~/platform/pdfView/PdfView';
import { TextPlain } from '~/ui/components/text/TextPlain';
import {
  type DocumentContent,
  isMimeTypeSupported,
  isSupportedImageMimeType,
} from './documentContent';

type Props = {
  file: Extract<DocumentContent, { kind: 'file' }>;
  /** For files that only another app can show. */
  share: () => void;
  onUnreadable: () => void;
};

export const FileViewer = ({
  file: { mimeType, dataUri, fileName },
  share,
  onUnreadable,
}: Props) => {
  const isSupported = isMimeTypeSupported(mimeType);
  const handOn = useEffectEvent(share);
  useEffect(() => {
    if (!isSupported) {
      handOn();
    }
  }, [isSupported]);

  if (!isSupported) {
    return (
      <View style={styles.center}>
        <TextPlain text={fileName} />
      </View>
    );
  }
  if (isSupportedImageMimeType(mimeType)) {
    return (
      <Image
        source={{ uri: dataUri }}
        resizeMode="contain"
        onError={onUnreadable}
        style={styles.image}
      />
    );
  }
  return (
    <PdfView
      source={dataUri}
      pageGap={40}
      scale={0.8}
      minScale={0.5}
      onLinkPress={safelyOpenUrlInAppBrowser}
      onUnreadable={onUnreadable}
      style={styles.document}
    />
  );
};

const styles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  image: { flex: 1, marginHorizontal: '5%', marginBottom: '5%' },
  document: { flex: 1, backgroundColor: 'transparent' },
});
