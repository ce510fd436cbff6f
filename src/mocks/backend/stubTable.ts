// Written by scripts/writeStubTable.mjs: run it instead of editing this file.

/**
 * The file of each stub that a route names, loaded on first use. Not by `import()`: what several
 * files loaded that way have in common becomes part of the app's first download.
 */
export const stubTable: Readonly<Record<string, () => Readonly<Record<string, unknown>>>> = {};

/** Stubs that nobody has written yet. Their routes answer as if they did not exist. */
export const missingStubs: readonly string[] = [];
