import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { customerSettingsSelector } from '~/core/customerSettings/customerSettingsReducer';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { RoundeNavigationHeader } from '~/ui/components/headers/RoundeNavigationHeader';
import { TextPlain } from '~/ui/components/text/TextPlain';
import {
  COMPANY_SELECTOR_BADGE_LEFT_MARGIN,
  CompanySelectorNavigationHeader,
} from '~/ui/scenes/account-holders/shared/CompanySelectorNavigationHeader';
import { useLogoutConfirmation } from '../shared/useLogoutConfirmation';

const testIds = obtainFunctionalTestElements(SceneType.MENU);

const CustomerTitle = () => {
  const { labels } = useLabelProvider<'privateLabel'>(SceneType.MENU);
  const { customerName } = useSelector(customerSettingsSelector.customerSettings);
  const [company] = useSelector(companySelectorSelector.selectedCompanies);
  const line = { fontSize: 13, numberOfLines: 1, style: styles.line };
  return (
    <NavigationHeaderUI style={styles.bar}>
      <TextPlain {...line} text={customerName} fontWeight="bold" />
      <TextPlain {...line} text={company?.name ?? labels.privateLabel} uppercase />
    </NavigationHeaderUI>
  );
};

const LogoutButton = () => {
  const { labels } = useLabelProvider<'linkToLogoutTitle'>(SceneType.MENU);
  const confirmLogout = useLogoutConfirmation();
  return (
    <NavigationHeaderUI style={[styles.bar, styles.logout]}>
      <ButtonPlain
        type="light"
        size="small"
        icon="lockClosed"
        title={labels.linkToLogoutTitle}
        testID={testIds.logout}
        onPress={confirmLogout}
      />
    </NavigationHeaderUI>
  );
};

const headerParts = {
  headerLeft: () => <CompanySelectorNavigationHeader />,
  headerTitle: () => <CustomerTitle />,
  headerRight: () => <LogoutButton />,
  // On small phones the title leaves the middle, and then the name of a company is cut.
  headerLeftContainerStyle: { minWidth: 60 },
  headerTitleContainerStyle: { flexShrink: 1 },
  headerRightContainerStyle: { minWidth: 100 },
} as const;

/** Who is logged in, for whom they act, and the way out. */
export const MenuHeader = () => {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(headerParts), [navigation]);
  return <RoundeNavigationHeader theme="dark" showShadow />;
};

const styles = StyleSheet.create({
  bar: { height: NAVIGATION_BAR_HEIGHT, justifyContent: 'center' },
  line: { textAlign: 'center' },
  logout: { marginRight: COMPANY_SELECTOR_BADGE_LEFT_MARGIN },
});
