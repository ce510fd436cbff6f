import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useFormState } from 'react-final-form';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useDirtyCheckHandler } from '~/ui/components/form/unsaved-changes/useDirtyCheckHandler';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';

type Label =
  | `unsavedChangesWarningModal${'Title' | 'Text'}`
  | `unsavedChangesWarningModal${'No' | 'Yes'}ButtonTitle`;

const Closer = ({ isDirty }: { isDirty: boolean }) => {
  const { labels } = useLabelProvider<Label>(SceneType.RECURRING_TRANSFER_CREATE_EDIT);
  const { navigateCloseOverlay } = useAppNavigation();
  const close = useDirtyCheckHandler(isDirty, navigateCloseOverlay, {
    title: labels.unsavedChangesWarningModalTitle,
    message: labels.unsavedChangesWarningModalText,
    buttonCancel: labels.unsavedChangesWarningModalNoButtonTitle,
    buttonAccept: labels.unsavedChangesWarningModalYesButtonTitle,
  });
  return <HeaderCloserN5 onPress={close} />;
};

/** Asks before a half-filled form is closed; once it is sent there is nothing to lose. */
export const UnsavedChangesCloser = () => {
  const navigation = useNavigation();
  const {
    dirty = false,
    submitting,
    submitSucceeded,
  } = useFormState({
    subscription: { dirty: true, submitting: true, submitSucceeded: true },
  });
  const isDirty = dirty && !submitting && !submitSucceeded;
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <Closer isDirty={isDirty} /> });
  }, [navigation, isDirty]);
  return null;
};
