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
): ActionCenterPaymentItemsState => state;
