export const canShowPdf = () => true;
