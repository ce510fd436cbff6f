/** The first letter of a name and that of its last part. */
export const getInitialsForName = (name: string | undefined) => {
  const parts = (name ?? '').split(' ');
  const [first = ''] = parts;
  const last = parts.length > 1 ? (parts.at(-1) ?? '') : '';
  return (first.charAt(0) + last.charAt(0)).toUpperCase();
};
