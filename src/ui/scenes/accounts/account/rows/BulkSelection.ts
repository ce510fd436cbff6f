/** What rows know of the selection of several: instead of opening, a press then selects. */
export type BulkSelectionProps = {
  transactionBulkSelectionActive: boolean;
  selected: boolean;
  onTransactionBulkSelectionChange: (listItemKey: string, selected: boolean) => void;
};
