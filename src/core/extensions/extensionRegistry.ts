import type { Extension, ExtensionType } from './Extension';

/** Grows for the life of the process: a restart registers the build's extensions once more. */
const extensions: Extension[] = [];

export const registerExtension = (extension: Extension): number => extensions.push(extension);

/** The first one registered counts. */
export const lookupExtension = <Type extends ExtensionType>(type: Type) =>
  extensions.find(
    (extension): extension is Extract<Extension, { type: Type }> => extension.type === type,
  );
