export const MimeType = {
  PDF: 'application/pdf',
  BMP: 'image/bmp',
  GIF: 'image/gif',
  JPEG: 'image/jpeg',
  PNG: 'image/png',
} as const;
export type MimeType = (typeof MimeType)[keyof typeof MimeType];
