/**
 * Authenticated encryption of texts under one key (AES-GCM). The label is not hidden, but a sealed
 * text opens only with the label it was sealed with.
 */
export type TextCipher = {
  seal(text: string, label: string): Promise<string>;
  open(sealed: string, label: string): Promise<string>;
};
