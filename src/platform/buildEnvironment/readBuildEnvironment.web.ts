import type { BuildEnvironment } from './types';

/** The page that loads the app carries its build environment, so that one build serves every bank. */
export const readBuildEnvironment = (): BuildEnvironment => {
  const text = document.getElementById('build-environment')?.textContent?.trim();
  return text ? (JSON.parse(text) as BuildEnvironment) : {};
};
