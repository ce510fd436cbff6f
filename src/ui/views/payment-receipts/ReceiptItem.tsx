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
  withBorder = false,
  ...texts
}: ReceiptItemTexts & { withBorder?: boolean }) => {
  if (!Object.values(texts).some(Boolean)) {
    return null;
  }
  const { leftText, leftSubText, rightText, rightSubText, errorMessage } = texts;
  return (
    <ReceiptItemFrame withBorder={withBorder} errorMessage={errorMessage}>
      <ReceiptRow name={leftText} value={rightText} fontWeight="black" />
      <ReceiptRow name={leftSubText} value={rightSubText} />
    </ReceiptItemFrame>
  );
};
