/*
 * Supplies fixed version numbers and one content patch entry as mock versioning data.
 */
import type { DataContext } from '~/content/dataContext/DataContext';
import { CONTENT_PATCH_URL } from './demoHosts';

/**
 * The indexed type makes the compiler check this literal against the versioning part of
 * DataContext.
 */
export const versioningMock: DataContext['versioning'] = {
  api: 1,
  release: '30.0.2-INC.20_4123',
  schemaVersion: '1.0.3',
  patches: [{ url: CONTENT_PATCH_URL }],
};
