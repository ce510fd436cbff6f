import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useFormState } from 'react-final-form';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useDirtyCheckHandler } from '~/ui/components/form/unsaved-changes/useDirtyCheckHandler';
import { HeaderCloserN5 } from '~/ui/components/headers/HeaderCloserN5';

type Question = Parameters<typeof useDirtyCheckHandler>[2];
type CloserProps = { isDirty: boolean; question?: Question };

const Closer = ({ isDirty, question }: CloserProps) => {
  const { navigateCloseOverlay } = useAppNavigation();
  return <HeaderCloserN5 onPress={useDirtyCheckHandler(isDirty, navigateCloseOverlay, question)} />;
};

type Props = {
  /** Instead of the general one: the same object in every render. */
  question?: Question;
};

/**
 * The close button of the surrounding form's scene. It asks before a half-filled form is closed; once
 * that is sent there is nothing to lose.
 */
export const UnsavedChangesHeader = ({ question }: Props) => {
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
    navigation.setOptions({
      headerRight: () => <Closer isDirty={isDirty} question={question} />,
    });
  }, [navigation, isDirty, question]);
  return null;
};
