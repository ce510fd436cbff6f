import { ReceiptItemFrame } from './ReceiptItemFrame';
import { ReceiptRow } from './ReceiptRow';

export type ReceiptItemTexts = {
  leftText?: string;
  leftSubText?: string;
  rightText?: string;
  rightSubText?: string;
  errorMessage?: string;
};

export const ReceiptItem = ({
  leftText,
  leftSubText,
  rightText,
  rightSubText,
  errorMessage,
  withBorder = false,
}: ReceiptItemTexts & { withBorder?: boolean }) => (
  <ReceiptItemFrame withBorder={withBorder} errorMessage={errorMessage}>
    <ReceiptRow name={leftText} value={rightText} fontWeight="black" />
    <ReceiptRow name={leftSubText} value={rightSubText} />
  </ReceiptItemFrame>
);
