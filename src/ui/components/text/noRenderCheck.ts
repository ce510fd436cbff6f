export type NoRenderRule = 'empty' | 'nil' | 'nil-or-empty';

const isNil = (text: unknown) => text === null || text === undefined;

const isEmpty = (text: unknown) =>
  text === '' || (typeof text === 'object' && text !== null && Object.keys(text).length === 0);

/** Whether a text component has nothing worth a place on the screen. */
export const noRenderCheck = (rule: NoRenderRule | undefined, text: unknown) => {
  switch (rule) {
    case 'empty':
      return isEmpty(text);
    case 'nil':
      return isNil(text);
    case 'nil-or-empty':
      return isNil(text) || isEmpty(text);
    default:
      return false;
  }
};
