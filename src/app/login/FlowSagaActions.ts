const LOGOUT = 'flowSaga/LOGOUT';

export const FlowSagaActions = { LOGOUT } as const;
