/**
 * Makes a font known under this name. The browser shows its texts in one that it has until then. A
 * file is known by its address here.
 */
export const loadFont = (name: string, file: number): Promise<unknown> => {
  const font = new FontFace(name, `url("${file}")`, { display: 'swap' });
  document.fonts.add(font);
  return font.load();
};
