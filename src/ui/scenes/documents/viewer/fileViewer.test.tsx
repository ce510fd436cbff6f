import { render, waitFor } from '@testing-library/react';
import { MimeType } from '~/api/types/MimeType';
import { toDataUri } from '~/base/helpers/urls';
import { FileViewer } from './FileViewer';

const createObjectUrl = jest.fn(() => 'blob:document');
beforeEach(() => {
  URL.createObjectURL = createObjectUrl;
  URL.revokeObjectURL = jest.fn();
});

const open = (content: string) => {
  const onUnreadable = jest.fn();
  const share = jest.fn();
  const dataUri = toDataUri(MimeType.PDF, content);
  const { container } = render(
    <FileViewer
      file={{ kind: 'file', mimeType: MimeType.PDF, dataUri, fileName: 'a.pdf' }}
      share={share}
      onUnreadable={onUnreadable}
    />,
  );
  return { container, share, onUnreadable };
};

test.each([
  ['nothing', ''],
  ['a page with a script', btoa('<script>alert(1)</script>')],
  ['half a file', 'JVBERi0x*'],
])('%s in place of a document is told, and not opened', async (_, content) => {
  const { container, onUnreadable } = open(content);
  await waitFor(() => expect(onUnreadable).toHaveBeenCalledTimes(1));
  expect(container.querySelector('iframe')).toBeNull();
});

test('a document opens', async () => {
  const { container, onUnreadable } = open(btoa('%PDF-1.7'));
  await waitFor(() => expect(container.querySelector('iframe')).toBeTruthy());
  expect(onUnreadable).not.toHaveBeenCalled();
});

test('a browser without a viewer for documents names the document, and hands it on', () => {
  Object.defineProperty(navigator, 'pdfViewerEnabled', { value: false, configurable: true });
  const { container, share } = open(btoa('%PDF-1.7'));
  expect(container.textContent).toBe('a.pdf');
  expect(share).toHaveBeenCalledTimes(1);
});
