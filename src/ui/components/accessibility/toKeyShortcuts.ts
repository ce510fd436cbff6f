/** In browsers, typing one of these keys presses the element. */
export const toKeyShortcuts = (...keys: string[]) => ({ 'aria-keyshortcuts': keys.join(' ') });
