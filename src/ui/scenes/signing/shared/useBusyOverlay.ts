import { useEffect } from 'react';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Covers the app while something runs that must not be disturbed, at most until the caller is gone. */
export const useBusyOverlay = (id: ActivityId, isBusy: boolean) => {
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the two functions only dispatch
  useEffect(() => {
    if (!isBusy) {
      return undefined;
    }
    void startGlobalActivity(id, { backgroundColor: colorScheme.mutedColors.mute2.bg.color });
    return () => {
      void stopGlobalActivity(id);
    };
  }, [id, isBusy]);
};
