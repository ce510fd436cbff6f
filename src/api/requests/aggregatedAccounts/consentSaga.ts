import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';

export default function* consentSaga(_context: ApiSagaContext) {}
