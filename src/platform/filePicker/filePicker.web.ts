/*
 * Picks files through a file input made for each call and never added to the page. Closing the
 * chooser without a file gives null.
 */
import { bytesToBase64 } from '~/platform/crypto/base64';
import type { FilePicker, PickedFile } from './types';

const pickFile = (accept: string) =>
  new Promise<File | null>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.onchange = () => resolve(input.files?.[0] ?? null);
    input.oncancel = () => resolve(null);
    input.click();
  });

/**
 * The address is an object URL, which holds only while this page lives, so it can't be stored for
 * a later visit.
 */
const describe = (file: File): PickedFile => ({
  uri: URL.createObjectURL(file),
  name: file.name,
  type: file.type || undefined,
  size: file.size,
});

export const filePicker: FilePicker = {
  async pickImage({ base64 } = {}) {
    const file = await pickFile('image/*');
    if (!file) {
      return null;
    }
    if (!base64) {
      return describe(file);
    }
    return { ...describe(file), base64: bytesToBase64(new Uint8Array(await file.arrayBuffer())) };
  },
  async pickDocument() {
    const file = await pickFile('');
    return file && describe(file);
  },
};
