/** Numbers are often pasted with blanks or points between their groups. */
export const keepDigits = (text: string) => text.replace(/\D/g, '');
