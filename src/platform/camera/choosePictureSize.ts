/** The smallest of a camera's sizes ("1920x1080") whose longer side reaches the width. */
export const choosePictureSize = (sizes: readonly string[], width: number): string | undefined =>
  sizes
    .map((name) => ({ name, sides: /^(\d+)x(\d+)$/.exec(name)?.slice(1).map(Number) }))
    .flatMap(({ name, sides }) => (sides ? [{ name, length: Math.max(...sides) }] : []))
    .filter(({ length }) => length >= width)
    .sort((a, b) => a.length - b.length)[0]?.name;
