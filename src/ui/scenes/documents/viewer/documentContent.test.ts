import type { SignedDocumentFile } from '~/api/types/documents';
import { getShareRequest, readFile } from './documentContent';

const url = 'https://bank.example/1';

test.each<[string, object, object | undefined]>([
  [
    'BASE64',
    { documentBase64: { content: 'QQ==', mimeType: 'text/plain', fileName: 'a.txt' } },
    { url: 'data:text/plain;base64,QQ==', fileName: 'a.txt' },
  ],
  ['GET_URL', { documentGetUrl: { url } }, { url }],
  ['POST_URL', { documentPostUrl: { url, payload: [{ key: 'id', value: '1' }] } }, undefined],
  ['a form that nobody knows yet', {}, undefined],
])('a document that comes as %s is handed on only where that can be', (format, file, shared) => {
  const content = readFile({ documentFormat: format, ...file } as SignedDocumentFile);
  expect(getShareRequest(content)).toEqual(shared);
});
