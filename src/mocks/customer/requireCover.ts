/** The bank refuses whoever spends or sells more than there is. */
export const requireCover = (available: number, needed: number) => {
  if (needed > available) {
    throw { body: { code: 'EB00999', extensions: { subCode: 'KSPT524E' } } };
  }
};
