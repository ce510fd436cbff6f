import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';

export default function* tinkCredentialsSaga(_context: ApiSagaContext) {}
