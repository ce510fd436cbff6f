import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

type Titles = {
  idle: string;
  pending?: string;
  success: string;
  /** Milliseconds until it shows. */
  successDelay?: number;
};

/** Follows the swipe with the title of the scene's header. */
export const useSwipeApproveSceneHeader = (
  state: SwipeApproveState,
  { idle, pending, success, successDelay = 600 }: Titles,
) => {
  const navigation = useNavigation();

  useEffect(() => {
    const isIdle =
      state === SwipeApproveState.SWIPE_IDLE || state === SwipeApproveState.BUTTON_IDLE;
    const isPending = state === SwipeApproveState.PENDING;
    const isSuccess = state === SwipeApproveState.SUCCESS;
    const title = (text: string | undefined, show: boolean, delayIn = 0) => (
      <TransitionFade show={show} delayIn={delayIn} style={styles.title}>
        <HeaderTitle title={text} />
      </TransitionFade>
    );
    navigation.setOptions({
      headerTitle: () => (
        <View style={styles.titles}>
          {title(idle, isIdle)}
          {title(pending, isPending)}
          {title(success, isSuccess, successDelay)}
        </View>
      ),
    });
  }, [navigation, state, idle, pending, success, successDelay]);
};

const styles = StyleSheet.create({
  titles: { width: displayWidth - 2 * 70, height: NAVIGATION_BAR_HEIGHT },
  title: { ...StyleSheet.absoluteFill },
});
