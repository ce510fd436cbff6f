import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';

export default function* accountEntitySaga(_context: ApiSagaContext, _enableTink: boolean) {}
