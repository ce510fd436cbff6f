import { filenameFallback, formatMaxAttachmentSize, isFileSupported } from './fileRules';

test.each([
  ['Report.PDF', ['.pdf'], true],
  ['scan.heic', ['.jpg', '.png'], false],
  ['archive.tar.GZ', ['gz'], true],
  ['letter', ['.pdf'], false],
  ['.pdf', ['.pdf'], false],
])('%s where %s are allowed: %s', (name, allowedFileExtensions, expected) => {
  const configuration = { allowedFileExtensions, maxAttachmentSizeInBytes: 1 };
  expect(isFileSupported(name, configuration)).toBe(expected);
});

test('nameless pictures are numbered, and the limit is told in megabytes', () => {
  expect(filenameFallback('file:///tmp/x.JPG', 3)).toBe('image-3.jpg');
  const limit = { allowedFileExtensions: [], maxAttachmentSizeInBytes: 1.5 * 1_048_576 };
  expect(formatMaxAttachmentSize(limit)).toBe('1.5MB');
});
