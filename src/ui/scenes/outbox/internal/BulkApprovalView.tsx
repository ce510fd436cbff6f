import type { ReactNode } from 'react';
import type { SigningBundleReceipt } from '~/api/types/signing';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { PaymentApproveContainer } from '~/ui/scenes/payments/shared/approve-container/PaymentApproveContainer';
import { PaymentApproveContainerWrapper } from '~/ui/scenes/payments/shared/approve-container/PaymentApproveContainerWrapper';
import { PaymentApproveContentAnimationView } from '~/ui/scenes/payments/shared/approve-container/PaymentApproveContentAnimationView';
import { BulkReceipt } from '~/ui/views/payment-receipts/BulkReceipt';
import { BulkReceiptAnimatedContainer } from './BulkReceiptAnimatedContainer';

type Props = {
  /** What is approved. */
  children?: ReactNode;
  swipeApproveText: string;
  approvalState: SwipeApproveState;
  receipt?: SigningBundleReceipt;
  onApprove: () => unknown;
};

/** A list above a swipe that approves it, and then the receipt. */
export const BulkApprovalView = ({
  children,
  swipeApproveText,
  approvalState,
  receipt,
  onApprove,
}: Props) => {
  const { navigateCloseOverlay } = useAppNavigation();
  return (
    <PaymentApproveContainerWrapper>
      <PaymentApproveContainer
        approvalState={approvalState}
        swipeApproveText={swipeApproveText}
        buttonLabel={swipeApproveText}
        onSwipeApprove={onApprove}
        onExitPayment={navigateCloseOverlay}
        renderContent={(sceneEntering, content) => (
          <PaymentApproveContentAnimationView
            sceneEnteringAnimation={sceneEntering}
            contentAnimation={content}
          >
            {children}
          </PaymentApproveContentAnimationView>
        )}
        renderResponse={(response) => (
          <BulkReceiptAnimatedContainer containerAnimatedValue={response}>
            <BulkReceipt receipt={receipt} icon="moneyCheckmark" />
          </BulkReceiptAnimatedContainer>
        )}
      />
    </PaymentApproveContainerWrapper>
  );
};
