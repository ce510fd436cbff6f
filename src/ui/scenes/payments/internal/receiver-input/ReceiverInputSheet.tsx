import type { ReactNode } from 'react';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { title?: string; children?: ReactNode };

/** The sheet in a payment's colours on which its receiver is typed. */
export const ReceiverInputSheet = ({ title = '', children }: Props) => {
  const { bg, fg } = colorScheme.commonColors.payment;
  return (
    <HubSpokeContainer
      headerTitle={title}
      backgroundColor={bg.variation3}
      colorSwatchForeground={fg}
      noBorder
    >
      {children}
    </HubSpokeContainer>
  );
};
