import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { base64ToBytes } from '~/platform/crypto/base64';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import type { PdfViewProps } from './types';

const PDF_DATA = /^data:application\/pdf[^,]*;base64,/i;

const frameStyle = { border: 0, width: '100%', height: '100%' };

/** A browser would show an empty frame for anything else. */
const readDocument = (base64: string) => {
  try {
    const content = base64ToBytes(base64);
    const start = new TextDecoder('latin1').decode(content.subarray(0, 1024));
    return start.includes('%PDF-') ? content : undefined;
  } catch {
    return undefined;
  }
};

/** Browsers refuse data addresses of documents, but show the same as an object of the page. */
const useDocumentAddress = (source: string, onUnreadable?: () => void) => {
  const [address, setAddress] = useState<string>();
  const reportUnreadable = useEffectEvent(() => onUnreadable?.());

  useEffect(() => {
    const start = PDF_DATA.exec(source)?.[0];
    if (!start) {
      setAddress(isSafeExternalUrl(source) ? source : undefined);
      return;
    }
    const content = readDocument(source.slice(start.length));
    if (!content) {
      setAddress(undefined);
      reportUnreadable();
      return;
    }
    const objectUrl = URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
    setAddress(objectUrl);
    return () => URL.revokeObjectURL(objectUrl);
  }, [source]);

  return address;
};

export const PdfView = ({ source, style, onUnreadable }: PdfViewProps) => {
  const address = useDocumentAddress(source, onUnreadable);
  return (
    <View style={style}>
      {address && <iframe title="Document" src={address} style={frameStyle} />}
    </View>
  );
};
