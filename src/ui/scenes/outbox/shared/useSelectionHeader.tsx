import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import type { SceneProps } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderIconButton } from '~/ui/components/headers/HeaderIconButton';
import { HeaderLeft } from '~/ui/components/headers/HeaderLeft';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { useHideShowQuickAccess } from './useHideShowQuickAccess';

type Options = {
  navigation: SceneProps['navigation'];
  hasSelection: boolean;
  onDelete?: { label: string; press: () => void };
};

/**
 * The navigation bar of a list in the action centre: it shows when entries are selected, and what can be
 * done with them.
 */
export const useSelectionHeader = ({ navigation, hasSelection, onDelete }: Options) => {
  const { navigateGoBack } = useAppNavigation();
  useHideShowQuickAccess(useIsFocused(), hasSelection);

  const activeColor = colorScheme.actionColors.action.fg.color;
  const color = colorScheme.commonColors.actionCenter.fg.color;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <HeaderLeft
          activeHeader={hasSelection}
          onPress={navigateGoBack}
          activeColor={activeColor}
          deactiveColor={color}
        />
      ),
      headerRight: onDelete
        ? () => (
            <TransitionFade show={hasSelection}>
              <HeaderIconButton
                icon="trash"
                color={activeColor}
                disabled={!hasSelection}
                accessibilityLabel={onDelete.label}
                onPress={onDelete.press}
              />
            </TransitionFade>
          )
        : undefined,
    });
  }, [navigation, navigateGoBack, hasSelection, onDelete, activeColor, color]);
};
