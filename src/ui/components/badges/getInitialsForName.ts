/** Takes a picture such as 🏠 whole, where `charAt` would give half of it. */
const getFirstCharacter = (part = '') => [...part][0] ?? '';

/** The first letter of a name and that of its last part. */
export const getInitialsForName = (name = '') => {
  const parts = name.split(' ');
  const last = parts.length > 1 ? parts.at(-1) : undefined;
  return (getFirstCharacter(parts[0]) + getFirstCharacter(last)).toUpperCase();
};
