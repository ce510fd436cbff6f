/** The only way to the mock back end and its content, which no customer downloads. */
export const loadApiInterceptorSaga = () => import('~/mocks/backend/apiInterceptor');
