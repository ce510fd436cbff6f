import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useDirtyCheckHandler } from '~/ui/components/form/unsaved-changes/useDirtyCheckHandler';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';

type LabelKey =
  'closeDialogTitle' | 'closeDialogMessage' | 'closeDialogButtonAccept' | 'closeDialogButtonReject';

/** Closes the whole calculator, but asks first when answers would be lost. */
const useLoanCalculationOverlayClose = (isDirty: boolean) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.TK_PREPARE_CALCULATION_MAIN_ENTRY);
  const { navigateCloseOverlay } = useAppNavigation();
  return useDirtyCheckHandler(isDirty, navigateCloseOverlay, {
    title: labels.closeDialogTitle,
    message: labels.closeDialogMessage,
    buttonAccept: labels.closeDialogButtonAccept,
    buttonCancel: labels.closeDialogButtonReject,
  });
};

const TKPrepareCalculationHeaderCloser = ({ isDirty }: { isDirty: boolean }) => (
  <HeaderCloserN5 onPress={useLoanCalculationOverlayClose(isDirty)} />
);

/** Puts the calculator's close button into the header of a scene. */
export const useCalculatorCloser = (isDirty: boolean) => {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <TKPrepareCalculationHeaderCloser isDirty={isDirty} />,
    });
  }, [navigation, isDirty]);
};
