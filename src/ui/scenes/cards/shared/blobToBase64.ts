export const blobToBase64 = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onerror = () => reject(new Error('Error reading Blob as Base64'));
    reader.onload = () => {
      // "data:image/png;base64,…"
      const base64 = typeof reader.result === 'string' ? reader.result.split(',')[1] : undefined;
      if (base64) {
        resolve(base64);
      } else {
        reject(new Error('Unable to read Blob as Base64'));
      }
    };
    reader.readAsDataURL(blob);
  });
