import { type ComponentProps, useState } from 'react';
import { TransitionFade } from './TransitionFade';

type Props = ComponentProps<typeof TransitionFade> & {
  /** Keeps the children, and what they hold, while nothing is shown. */
  keepChildStaged?: boolean;
};

/** Fades its children in and out, and builds them only while they can be seen. */
export const FadeGroup = ({
  show,
  keepChildStaged = false,
  onFadeOutComplete,
  children,
  ...fadeProps
}: Props) => {
  const [isStaged, setIsStaged] = useState(show);
  // What fades out stays as it was seen: its owner has often nothing left to fill it with.
  const [shownChildren, setShownChildren] = useState(children);
  if (show && !isStaged) {
    setIsStaged(true);
  }
  if (show && shownChildren !== children) {
    setShownChildren(children);
  }
  const completeFadeOut = () => {
    setIsStaged(false);
    onFadeOutComplete?.();
  };
  return (
    <TransitionFade {...fadeProps} show={show} onFadeOutComplete={completeFadeOut}>
      {show || keepChildStaged ? children : isStaged && shownChildren}
    </TransitionFade>
  );
};
