import { createAction } from '~/app/store/createAction';

const START = 'demoLoginSaga/START';

export const DemoLoginActions = { START, start: () => createAction(START) } as const;
