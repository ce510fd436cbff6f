import type { ReactNode } from 'react';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { type PanelConfiguration, type PanelPosition, PositionState } from './PanelConfiguration';
import { Transition } from './Transition';

type Props = {
  panel: Pick<PanelConfiguration & PanelPosition, 'headerHeight' | 'positionState'>;
  children?: ReactNode;
  /** Whether the panel's header sums it up, above the body. */
  showHeader: boolean;
  /** How far the body makes way for the header. */
  headerTranslateY?: number;
};

export const PanelBodyContainer = ({
  panel: { headerHeight, positionState },
  children,
  showHeader,
  headerTranslateY,
}: Props) => {
  const distance = headerTranslateY || headerHeight - 40;
  const isWaiting =
    positionState === PositionState.INACTIVE || positionState === PositionState.NEXTUP;
  return (
    <Transition
      active={showHeader}
      animatedStyle={(progress) => {
        'worklet';
        return { transform: [{ translateY: progress * distance }] };
      }}
    >
      {/* With a screen reader, the next panel is filled in without being opened. */}
      <TransitionFade show={!isWaiting} isReadWhileHidden>
        {children}
      </TransitionFade>
    </Transition>
  );
};
