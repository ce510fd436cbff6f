import { ActionCenterOutboxReducerActions } from './ActionCenterOutboxReducerActions';

export type ActionCenterPaymentItemsState = {
  showOutboxItemsAcrossCompanies: boolean;
  selectedItems: string[];
  approvalState: string;
  loading: boolean;
};

const initialState: ActionCenterPaymentItemsState = {
  showOutboxItemsAcrossCompanies: false,
  selectedItems: [],
  approvalState: 'SwipeIdle',
  loading: false,
};

export const actionCenterPaymentItemsReducer = (
  state = initialState,
  action: ReturnType<typeof ActionCenterOutboxReducerActions.showOutboxItemsAcrossCompanies>,
): ActionCenterPaymentItemsState =>
  action.type === ActionCenterOutboxReducerActions.SHOW_OUTBOX_ITEMS_ACROSS_COMPANIES
    ? { ...state, showOutboxItemsAcrossCompanies: action.value }
    : state;
