import type { SharedValue } from 'react-native-reanimated';

/** The form fields that a panel fills in; each panel of a form has one entry, in their order. */
export type FieldsSupportEntry = {
  readonly panelKey: string;
  readonly fields: readonly string[];
};

/** Which panel of a payment form is open, how far the customer has got, and what moves them. */
export type PaymentStackProps = {
  /** 0 is the amount, beneath the other panels. */
  readonly currentIndex: number;
  readonly completedIndex: number;
  readonly setCurrentIndex: (index: number) => void;
  readonly setCompletedIndex: (index: number) => void;
  readonly stackPanelContainerTranslateY: SharedValue<number>;
  readonly openStack: () => void;
  readonly closeStack: () => void;
  /** `getNextIndex` is given how far the customer may go on from the amount. */
  readonly onNextButtonPress: (getNextIndex?: (furthest: number) => number) => void;
  readonly onStackPanelDrawerChange: (panelIndex: number) => void;
  /** Opens a panel and lowers the cover. */
  readonly navigateToPanel: (panelKey: string) => void;
  /** The cover hides the panels from the submission on; the receipt appears on it. */
  readonly coverPanelActive: boolean;
  readonly panelCoverAnimatedValue: SharedValue<number>;
  readonly receiptAnimatedValue: SharedValue<number>;
  readonly openPanelCover: () => void;
  readonly closePanelCover: () => void;
  readonly showReceipt: () => void;
  /** Back to the start, for another payment. */
  readonly resetStack: () => void;
};
