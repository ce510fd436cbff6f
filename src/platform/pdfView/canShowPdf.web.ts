/** Browsers on phones often have no viewer, and would draw an empty frame. */
export const canShowPdf = () => navigator.pdfViewerEnabled !== false;
