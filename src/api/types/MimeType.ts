export const MimeType = {
  PDF: 'application/pdf',
  CSV: 'text/csv',
  TXT: 'text/plain',
  XML: 'application/xml',
  EXCEL: 'application/vnd.ms-excel',
  JPEG: 'image/jpeg',
  PNG: 'image/png',
} as const;
export type MimeType = (typeof MimeType)[keyof typeof MimeType];
