import { createAction } from '~/base/createAction';

const START = 'demoLoginSaga/START';

export const DemoLoginActions = { START, start: () => createAction(START) } as const;
