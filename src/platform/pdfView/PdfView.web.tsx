import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { base64ToBytes } from '~/platform/crypto/base64';
import { isSafeExternalUrl } from '~/platform/linking/isSafeExternalUrl';
import type { PdfViewProps } from './types';

const PDF_DATA = /^data:application\/pdf[^,]*;base64,/i;

const frameStyle = { border: 0, width: '100%', height: '100%' };

/** Browsers refuse data addresses of documents, but show the same as an object of the page. */
const useDocumentAddress = (source: string) => {
  const [address, setAddress] = useState<string>();

  useEffect(() => {
    const start = PDF_DATA.exec(source)?.[0];
    if (!start) {
      setAddress(isSafeExternalUrl(source) ? source : undefined);
      return;
    }
    const content = base64ToBytes(source.slice(start.length));
    const objectUrl = URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
    setAddress(objectUrl);
    return () => URL.revokeObjectURL(objectUrl);
  }, [source]);

  return address;
};

export const PdfView = ({ source, style }: PdfViewProps) => {
  const address = useDocumentAddress(source);
  return (
    <View style={style}>
      {address && <iframe title="Document" src={address} style={frameStyle} />}
    </View>
  );
};
