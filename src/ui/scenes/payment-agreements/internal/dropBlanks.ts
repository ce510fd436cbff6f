/** Bills print long numbers in groups. */
export const dropBlanks = (text: string) => text.replace(/\s/g, '');
