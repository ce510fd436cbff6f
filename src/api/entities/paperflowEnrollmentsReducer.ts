import { createEntityReducer } from './createEntityReducer';

export type PaperflowEnrollment = { key: string };

const collection = createEntityReducer<PaperflowEnrollment>('paperflow-enrollments', 'key');

export const paperflowEnrollmentsReducer = collection.reducer;
export const paperflowEnrollmentsActions = collection.actions;
