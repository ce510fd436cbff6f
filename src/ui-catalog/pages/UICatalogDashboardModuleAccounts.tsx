/*
 * Draws the accounts module at each pairing of four heights and four account counts, so its
 * layouts can be compared on one page. The pairs and the accounts are built once at module load,
 * and each sample is captioned with its height and count.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { accountStub } from '~/mocks/stubs/accounts/accountStub';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ModuleAccountsView } from '~/ui/scenes/home/modules/accounts/ModuleAccountsView';
import { accountBalance } from '~/ui-catalog/kit/accountBalance';

/**
 * Serves both as the account numbers and as the counts to show, so the largest count equals the
 * number of accounts.
 */
const counts = [1, 2, 3, 4];
const accounts = counts.map((number) =>
  accountStub({
    accountCombinedKey: `${number}`,
    accountBalance: accountBalance(4560, 1_231_233),
    favoriteMark: true,
  }),
);

/**
 * Gives 16 pairs, height by height: 400 with 1 to 4 accounts, then 500 with 1 to 4, and so on.
 */
const samples = [400, 500, 600, 700].flatMap((height) =>
  counts.map((count) => ({ height, count })),
);

export const UICatalogDashboardModuleAccounts = () => {
  // One shared value, starting at 0, goes to all the modules, so writing to it would affect them
  // together.
  const animatedValue = useSharedValue(0);
  const { bg } = colorScheme.commonColors.prime;
  const white = colorScheme.staticColors.white.color;
  // The height is applied to the bordered frame and also passed to the module, so both must come
  // from the same sample.
  return (
    <SceneBackground color={bg.color} sceneTheme="light">
      <ScrollView>
        {samples.map(({ height, count }) => (
          <View key={`${height}-${count}`}>
            <View style={styles.caption}>
              <TextPlain text={`${height}`} color={white} />
              <TextPlain text={`num account input: ${count}`} color={white} />
            </View>
            <View style={[styles.module, { height, borderColor: white }]}>
              <ModuleAccountsView
                accounts={accounts.slice(0, count)}
                height={height}
                animatedValue={animatedValue}
                totalNumberOfModules={4}
              />
            </View>
          </View>
        ))}
      </ScrollView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', justifyContent: 'space-between', padding: 10 },
  module: { borderWidth: 1 },
});
