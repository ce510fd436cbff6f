/** What the two drawings of the amount's panel, for the eye and for the ear, are given. */
export type MainPanelViewProps = {
  amount: number;
  currencyCode: string;
  currencySymbol: string;
  amountText: string;
  minimumAmountText?: string;
  isBelowMinimum: boolean;
  isNextDisabled: boolean;
  /** Why the bank has refused the amount, until it changes. */
  refusal?: string;
  isActive: boolean;
  showCurrencySelector: boolean;
  /** The kind of payment. */
  title: string;
  showTitle: boolean;
  onNextButtonPress: () => void;
  onValueChangeHandler: (amount: number) => void;
  onCurrencyButtonPressHandler: () => void;
};
