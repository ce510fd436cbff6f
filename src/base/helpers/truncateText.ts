/** A text that is too long ends with an ellipsis, which counts as one of its characters. */
export const truncateText = (text: string | undefined, maxLength: number) => {
  if (!text) {
    return undefined;
  }
  return text.length > maxLength ? `${text.slice(0, Math.max(0, maxLength - 1))}…` : text;
};
