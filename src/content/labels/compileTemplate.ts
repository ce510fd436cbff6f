import { createLogger } from '~/base/createLogger';

const logger = createLogger('TarnCompileTemplates');

const placeholder = /\{\{(\w+)\}\}/g;

/**
 * Fills placeholders such as "{{count}}" in one pass: inserted values are not scanned again. A
 * placeholder without a value, or with an empty one, stays as written, and "{{{count}}}" gives "{count}".
 */
export const compileTemplate = (template: string, values: Record<string, string>) =>
  template.replace(placeholder, (written, key: string, offset: number) => {
    if (template[offset - 1] === '{' && template[offset + written.length] === '}') {
      return key;
    }
    return (Object.hasOwn(values, key) && values[key]) || written;
  });

/** Gives the empty text when the label is missing, so that a gap in the content blanks no screen. */
export const safelyCompileTemplate = (
  template: string | undefined,
  values: Record<string, string>,
) => {
  try {
    return compileTemplate(template as string, values);
  } catch {
    logger.warn('Unable to compile using template', template, values);
    return '';
  }
};
