import type { ApiEnvironmentState } from '~/app/config/apiEnvironmentReducer';

export type RootState = { api: ApiEnvironmentState };
