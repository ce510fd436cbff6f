import { readBuildEnvironment } from '~/platform/buildEnvironment/readBuildEnvironment';
import type { LocalFeatureFlags } from './LocalFeatureFlags';

export const Environment = {
  DEVELOPMENT: 'development',
  DEVTEST: 'devtest',
  STAGING: 'staging',
  PRODUCTION: 'production',
} as const;
export type Environment = (typeof Environment)[keyof typeof Environment];

const buildEnvironment = readBuildEnvironment();

const decodeBase64 = (text: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(text), (character) => character.charCodeAt(0)));

export const parseEnvironmentFeatureFlags = (): Partial<LocalFeatureFlags> => {
  const { FEATURE_FLAGS } = buildEnvironment;
  if (!FEATURE_FLAGS) {
    return {};
  }
  try {
    return JSON.parse(decodeBase64(FEATURE_FLAGS)) as Partial<LocalFeatureFlags>;
  } catch {
    return {};
  }
};

export default buildEnvironment;
