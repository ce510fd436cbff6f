/** `shadeColor` is a brighter background. */
export type InitialsColorPair = {
  backgroundColor: string;
  shadeColor: string;
  foregroundColor: string;
};

export const createDefaultInitialsColorPalette = (
  light: string,
  dark: string,
): InitialsColorPair[] => [
  { backgroundColor: '#9B98F0', shadeColor: '#ABA8FF', foregroundColor: dark },
  { backgroundColor: '#003D66', shadeColor: '#004F83', foregroundColor: light },
  { backgroundColor: '#18E772', shadeColor: '#39F38A', foregroundColor: dark },
  { backgroundColor: '#F2D430', shadeColor: '#FFDA0A', foregroundColor: dark },
  { backgroundColor: '#C5000F', shadeColor: '#E70012', foregroundColor: light },
  { backgroundColor: '#006C5E', shadeColor: '#008473', foregroundColor: light },
  { backgroundColor: '#59DED3', shadeColor: '#51E6DA', foregroundColor: dark },
  { backgroundColor: '#F17726', shadeColor: '#FF8533', foregroundColor: dark },
  { backgroundColor: '#020092', shadeColor: '#0300D9', foregroundColor: light },
  { backgroundColor: '#5F0B34', shadeColor: '#85144B', foregroundColor: light },
];

export const fallbackInitialsColorPair = (dark: string): InitialsColorPair => ({
  backgroundColor: '#F6F9F9',
  shadeColor: '#FFFFFF',
  foregroundColor: dark,
});

/** The same initials always have the same colours. */
export const getInitialsColorPair = (
  initials: string,
  light: string,
  dark: string,
): InitialsColorPair => {
  const palette = createDefaultInitialsColorPalette(light, dark);
  const pair = initials.trim() ? palette[initials.charCodeAt(0) % palette.length] : undefined;
  return pair ?? fallbackInitialsColorPair(dark);
};
