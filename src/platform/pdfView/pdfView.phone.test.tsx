import { act } from 'react';
import { createRoot } from 'test-renderer';
import { temporaryFiles } from '~/platform/temporaryFiles/temporaryFiles';
import { PdfView } from './PdfView';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('the copy of a document that the viewer needs goes with it', async () => {
  const deleteFile = jest.spyOn(temporaryFiles, 'delete');
  const { render, container, unmount } = createRoot();
  await act(async () => render(<PdfView source="data:application/pdf;base64,QQ==" />));
  const [viewer] = container.queryAll(({ type }) => type === 'RNPDFPdfView');
  const copy = viewer?.props.path.replace('/cache/', '/');
  await act(async () => unmount());
  expect(deleteFile.mock.calls).toEqual([[expect.stringMatching(`${copy}$`)]]);
});
