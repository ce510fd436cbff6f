export type TransactionSearchResultsState = Record<string, object>;

const initialState: TransactionSearchResultsState = {};

export const transactionSearchResultsReducer = (
  state = initialState,
): TransactionSearchResultsState => state;
