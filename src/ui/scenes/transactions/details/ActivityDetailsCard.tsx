/*
 * Lays out the frame that the activity screens share: a background, a loading state and a
 * scrolling receipt. Everything besides the loading flag, the padding and the children goes
 * straight to the receipt.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { LoadView } from '~/ui/components/loading/LoadView';
import { Receipt } from '~/ui/components/receipt/Receipt';
import { ReceiptContainer } from '~/ui/components/receipt/ReceiptContainer';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

type Props = ComponentProps<typeof Receipt> & {
  /**
   * Counts as false when left out, which suits a screen that has its data from the start.
   */
  isLoading?: boolean;
  paddingBottom: number;
  /** Below the card. */
  children?: ReactNode;
};

/** The screen of one activity, which looks like a receipt. */
export const ActivityDetailsCard = ({
  isLoading = false,
  paddingBottom,
  children,
  ...receiptProps
}: Props) => (
  <SceneBackground navHeaderTop edges={['top']}>
    <LoadView loading={isLoading}>
      <ScrollView contentContainerStyle={{ paddingBottom }}>
        <ReceiptContainer>
          <Receipt {...receiptProps} />
        </ReceiptContainer>
        {children}
      </ScrollView>
    </LoadView>
  </SceneBackground>
);
