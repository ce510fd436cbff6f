import { StyleSheet, View } from 'react-native';
import { useAllAccountHolders } from '~/core/accountHolders/useAllAccountHolders';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { CompanySelectorBadgeButton } from './CompanySelectorBadgeButton';

export const COMPANY_SELECTOR_BADGE_LEFT_MARGIN = 15;

/** The left element of the tabs' headers; only for customers who can act for a company. */
export const CompanySelectorNavigationHeader = () => {
  const { data } = useAllAccountHolders();
  return data?.companies.length ? (
    <View style={styles.header}>
      <CompanySelectorBadgeButton />
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  header: {
    height: NAVIGATION_HEIGHT,
    justifyContent: 'center',
    marginLeft: COMPANY_SELECTOR_BADGE_LEFT_MARGIN,
  },
});
