import { createAction } from '~/base/createAction';

const SHOW_OUTBOX_ITEMS_ACROSS_COMPANIES =
  'actionCenterOutboxReducer/SHOW_OUTBOX_ITEMS_ACROSS_COMPANIES';

export const ActionCenterOutboxReducerActions = {
  SHOW_OUTBOX_ITEMS_ACROSS_COMPANIES,
  /** Whether the outbox lists the payments of every company, not only of the selected one. */
  showOutboxItemsAcrossCompanies: (value: boolean) =>
    createAction(SHOW_OUTBOX_ITEMS_ACROSS_COMPANIES, { value }),
} as const;
