import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { functionalTestFixture } from '~/core/functionalTestIds';
import { Form } from '~/ui/components/form/adapter/Form';
import { Ruler } from '~/ui/components/scene/Ruler';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AppVersion } from './controls/developerControls';
import { SavedSettings } from './EnvironmentSwitcherFormValues';
import { EnvironmentSwitcherView } from './EnvironmentSwitcherView';
import { useEnvironmentSubmitHandler } from './useEnvironmentSubmitHandler';
import { useInitialEnvironmentSwitcherFormValues } from './useInitialEnvironmentSwitcherFormValues';

export const EnvironmentSwitcher = () => {
  const { initialValues, savedSettings, storeFormValues, resetFormValues } =
    useInitialEnvironmentSwitcherFormValues();
  const { onSubmitHandler } = useEnvironmentSubmitHandler(initialValues);
  return (
    <SafeAreaView
      style={styles.screen}
      testID={functionalTestFixture.environmentSwitcherScene.sceneId}
    >
      {savedSettings !== SavedSettings.UNDETERMINED && (
        <>
          <AppVersion />
          <Ruler />
          <Form initialValues={initialValues} onSubmit={onSubmitHandler}>
            {({ values, handleSubmit }) => (
              <EnvironmentSwitcherView
                savedSettings={savedSettings}
                onStoreButtonPress={() => storeFormValues(values)}
                onResetButtonPress={resetFormValues}
                onContinue={() => handleSubmit()}
              />
            )}
          </Form>
        </>
      )}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorScheme.staticColors.white.color },
});
