import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { quickAccessOverlaySelector } from '~/core/appStatus/quickAccessOverlayReducer';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { QuickAccessButtonV2 } from './QuickAccessButtonV2';
import { useOpenPayment } from './useOpenPayment';

/** How long the button says what it is for. */
const LABEL_DURATION = 4000;

/** The button above the tab bar that opens a payment. */
export const QuickAccess = () => {
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const isWanted = useSelector(quickAccessOverlaySelector.showOverlay);
  // Screens that hid the button for a while show it again without asking whether the bank offers it.
  const hasPayments = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS);
  const hasQuickMenu = useSitecoreFeatureFlag(SitecoreFeatureFlagName.QUICK_MENU);
  const openPayment = useOpenPayment();

  const [showLabel, setShowLabel] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setShowLabel(false), LABEL_DURATION);
    return () => clearTimeout(timer);
  }, []);

  return (
    <FadeGroup
      show={isWanted && hasPayments && hasQuickMenu}
      durationIn={200}
      durationOut={200}
      style={[styles.host, { bottom: tabBarSafeHeight + 16 }]}
    >
      <QuickAccessButtonV2 showLabel={showLabel} onPress={openPayment} />
    </FadeGroup>
  );
};

const styles = StyleSheet.create({ host: { position: 'absolute', right: 20 } });
