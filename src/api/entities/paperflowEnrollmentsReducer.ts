import type { PaperflowEnrollment } from '~/api/types/scanAndPay';
import { createEntityReducer } from './createEntityReducer';

const collection = createEntityReducer<PaperflowEnrollment>('paperflow-enrollments', 'key');

export const paperflowEnrollmentsReducer = collection.reducer;
export const paperflowEnrollmentsReducerActions = collection.actions;
