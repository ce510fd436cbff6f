import { readDataUri } from './readDataUri';

test.each([
  ['data:application/pdf;base64,AAAA', undefined, 'application/pdf', 'document.pdf'],
  ['data:image/jpeg;base64,AAAA', undefined, 'image/jpeg', 'document.jpg'],
  ['data:text/plain;charset=utf-8;base64,AAAA', 'a.txt', 'text/plain', 'a.txt'],
  ['data:application/pdf;base64,AAAA', '../../etc/x.pdf', 'application/pdf', '_.._etc_x.pdf'],
])('%s as %s', (uri, name, type, fileName) => {
  expect(readDataUri(uri, name)).toEqual({ type, base64: 'AAAA', fileName });
});

test('a web address is no data', () => {
  expect(readDataUri('https://bank.example/a.pdf')).toBeUndefined();
});
