import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { Icon112 } from '~/ui/components/icons/Icon112';
import { LoadingCapsule } from '~/ui/components/loading/LoadingCapsule';
import { LoadView } from '~/ui/components/loading/LoadView';
import { PendingSuccessSpinner } from '~/ui/components/loading/PendingSuccessSpinner';
import { PendingSuccessSpinnerStatus } from '~/ui/components/loading/pendingSuccessMotion';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { backgroundPressedColor, colorScheme } from '~/ui/components/theme/colorScheme';
import { Toggle } from '~/ui-catalog/kit/stateHolders';

export const CapsuleSample = ({ title, size }: { title: string; size?: 'medium' }) => {
  const [isLoading, setIsLoading] = useState(false);
  const [isPressed, setIsPressed] = useState(false);
  const { action } = colorScheme.actionColors;
  return (
    <View style={styles.capsule}>
      <LoadingCapsule
        loading={isLoading}
        size={size}
        colorTheme="light"
        backgroundColor={isPressed ? backgroundPressedColor(action) : action.bg.color}
      >
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={1}
          onPress={() => setIsLoading(!isLoading)}
          onPressIn={() => setIsPressed(true)}
          onPressOut={() => setIsPressed(false)}
          style={styles.center}
        >
          <TextPlain
            text={title}
            fontSize={13}
            color={action.fg.color}
            accessibilityRole={undefined}
          />
        </TouchableOpacity>
      </LoadingCapsule>
    </View>
  );
};

const { PENDING, SUCCESS, IDLE } = PendingSuccessSpinnerStatus;

export const PendingSuccessSample = () => {
  const [status, setStatus] = useState<PendingSuccessSpinnerStatus>(IDLE);
  return (
    <>
      <View style={styles.spinnerArea}>
        <PendingSuccessSpinner status={status} />
        <TextPlain text={status} style={styles.status} />
      </View>
      <View style={styles.row}>
        <ButtonShy title="PENDING" onPress={() => setStatus(PENDING)} />
        <ButtonShy title="SUCCESS" onPress={() => setStatus(SUCCESS)} />
        <ButtonShy title="IDLE" onPress={() => setStatus(IDLE)} />
      </View>
    </>
  );
};

export const LoadViewSample = () => (
  <Toggle>
    {(isErrorShown, toggleError) => (
      <Toggle initialValue>
        {(isLoading, toggleLoading) => (
          <View style={styles.loadView}>
            <LoadView
              loading={isLoading}
              showError={isErrorShown}
              errorMessage="View could not load"
            >
              <View style={styles.center}>
                <Icon112 name="bell" />
              </View>
            </LoadView>
            <View style={styles.row}>
              <ButtonShy title="toggle loading" onPress={toggleLoading} />
              <ButtonShy title="toggle error" onPress={toggleError} />
            </View>
          </View>
        )}
      </Toggle>
    )}
  </Toggle>
);

const styles = StyleSheet.create({
  capsule: { alignSelf: 'center', width: 200, margin: 10 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinnerArea: { height: 100, alignItems: 'center', justifyContent: 'center' },
  status: { position: 'absolute', top: 10, right: 10 },
  row: { flexDirection: 'row', justifyContent: 'center' },
  loadView: { height: 150 },
});
