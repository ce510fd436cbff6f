const groupedThousands = /^\d{1,3}(\.\d{3})+/;

/**
 * Kroner and øre as they are typed or pasted: "1.500,50" has a point between its thousands. Øre that
 * lost their comma would make the limit a hundred times as high.
 */
export const keepAmount = (text: string) => {
  const ungrouped = text
    .replace(/[^\d.,]/g, '')
    .replace(groupedThousands, (thousands) => thousands.replaceAll('.', ''));
  return /^\d+([.,]\d{0,2})?/.exec(ungrouped)?.[0] ?? '';
};
