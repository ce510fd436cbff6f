import type { DataContext } from '~/content/dataContext/DataContext';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';

type JsonRecord = Record<string, unknown>;

/** Some of the document's sections, each with some of its content. */
export type DataContextPatch = { readonly scenes?: readonly SceneRendering[] } & JsonRecord;

type MergeLists = (base: unknown[], patch: unknown[]) => unknown[];

/** Keys through which a document could reach what all objects of the app share. */
const unsafeKeys = new Set(['__proto__', 'constructor', 'prototype']);

export const isJsonRecord = (value: unknown): value is JsonRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const joinLists: MergeLists = (base, patch) => [...base, ...patch];
const overwriteMerge: MergeLists = (_base, patch) => patch;

const mergeValues = (base: unknown, patch: unknown, mergeLists: MergeLists): unknown => {
  if (Array.isArray(base) && Array.isArray(patch)) {
    return mergeLists(base, patch);
  }
  if (!isJsonRecord(base) || !isJsonRecord(patch)) {
    return patch;
  }
  const merged = { ...base };
  for (const [key, value] of Object.entries(patch)) {
    if (!unsafeKeys.has(key)) {
      merged[key] = Object.hasOwn(base, key) ? mergeValues(base[key], value, mergeLists) : value;
    }
  }
  return merged;
};

const withNewTypes = (scenes: readonly SceneRendering[], candidates: readonly SceneRendering[]) => {
  const types = new Set(scenes.map(({ type }) => type));
  const added = candidates.filter(({ type }) => !types.has(type) && types.add(type));
  return [...scenes, ...added];
};

/** Patched scenes come first, then those that only the patch has, then the untouched ones. */
export const mergeScenes = (
  base: readonly SceneRendering[],
  patch: readonly SceneRendering[],
): SceneRendering[] => {
  const patched = base.flatMap((scene) =>
    patch
      .filter(({ type }) => type === scene.type)
      .map((change) => mergeValues(scene, change, overwriteMerge) as SceneRendering),
  );
  return withNewTypes(withNewTypes(patched, patch), base);
};

/** Lists join, save for the scenes: those merge by type. */
export const executePatches = (
  document: DataContext,
  patches: readonly DataContextPatch[],
): DataContext => {
  let scenes = document.scenes;
  let merged = document;
  for (const patch of patches) {
    if (patch.scenes?.length) {
      scenes = mergeScenes(scenes, patch.scenes);
    }
    merged = mergeValues(merged, patch, joinLists) as DataContext;
  }
  return { ...merged, scenes };
};
