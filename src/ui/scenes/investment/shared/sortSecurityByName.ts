type Named = { readonly securityName: string };

/** As computers compare texts. */
export const sortSecurityByName = (a: Named, b: Named) => {
  if (a.securityName === b.securityName) {
    return 0;
  }
  return a.securityName < b.securityName ? -1 : 1;
};
