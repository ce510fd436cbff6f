/** A text that is too long ends with an ellipsis, which counts as one of its characters. */
export const truncateText = (text: string, maxLength: number) =>
  text.length > maxLength ? `${text.slice(0, maxLength - 1)}…` : text;
