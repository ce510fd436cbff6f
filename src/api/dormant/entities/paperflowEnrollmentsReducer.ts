import { createEntityReducer } from '~/api/entities/createEntityReducer';
import type { PaperflowEnrollment } from '~/api/types/scanAndPay';

const collection = createEntityReducer<PaperflowEnrollment>('paperflow-enrollments', 'key');

export const paperflowEnrollmentsReducer = collection.reducer;
export const paperflowEnrollmentsReducerActions = collection.actions;
