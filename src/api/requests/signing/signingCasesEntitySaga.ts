import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';

export default function* signingCasesEntitySaga(_context: ApiSagaContext) {}
