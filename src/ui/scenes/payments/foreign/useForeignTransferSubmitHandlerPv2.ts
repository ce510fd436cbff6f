import type { FormApi } from 'final-form';
import { useState } from 'react';
import {
  TransferPriority,
  type ValidateForeignTransferResponse,
} from '~/api/types/foreignTransfers';
import { SceneType } from '~/content/dataContext/SceneType';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import type { ForeignValidation } from './ForeignValidation';
import { findNextForeignTransferDay } from './findNextForeignTransferDay';
import { type ForeignFormDescriptionKeys, getSectionErrors } from './foreignFormSections';
import { formatBankCode } from './foreignReceiver';
import {
  type ForeignValidationResult,
  useValidateForeignTransferPv2,
} from './useValidateForeignTransferPv2';

const ACTIVITY_ID = 'ForeignTransferRequest';

type ForeignForm = Pick<FormApi<ForeignTransferFormValues>, 'batch' | 'change'>;

export type ForeignAnswerAction = (answer: ForeignValidationResult, isDateMoved: boolean) => void;

type Options = {
  readonly values: Partial<ForeignTransferFormValues>;
  /** Takes the new date if it is too late for the old one. */
  readonly form: ForeignForm;
  /** The section has no faults. */
  readonly onPassed?: ForeignAnswerAction;
  /** The bank has answered, whatever it says. */
  readonly onAnswered?: ForeignAnswerAction;
};

/** Ordinary transfers have a closing time. */
const isTooLate = ({ options: { transferPriority } }: ValidateForeignTransferResponse) =>
  transferPriority.every(({ value }) => value === TransferPriority.URGENT);

/**
 * One step of the form: the bank checks the whole transfer, and the step is passed unless it finds
 * faults in the step's own section. Those are returned, for the form to show.
 */
export const useForeignTransferSubmitHandlerPv2 = ({
  errorScene,
  validateForeignTransferResponse,
  updateValidateForeignTransferResponse,
  automaticallyChangedDate,
  setAutomaticallyChangedDate,
  futurePaymentCombinedKey,
}: ForeignValidation & { errorScene: ForeignFormDescriptionKeys }) => {
  const [loading, setLoading] = useState(false);
  const validate = useValidateForeignTransferPv2();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const { labels } = useLabelProvider<{ errorMappings?: readonly LabelMapping[] }>(
    SceneType.FOREIGN_TRANSFER,
  );
  const dispatchError = useDispatchError();
  const isOpen = useIsSceneOpen();

  const moveDate = async (
    values: Partial<ForeignTransferFormValues>,
    { foreignTransfer }: ValidateForeignTransferResponse,
    form: ForeignForm,
  ) => {
    const moved = {
      transferDate: await findNextForeignTransferDay(foreignTransfer.transferDate),
      transferPriority: TransferPriority.ORDINARY,
    };
    const answer = await validate({ ...values, ...moved }, futurePaymentCombinedKey);
    if (isOpen()) {
      form.batch(() => {
        form.change('transferPriority', moved.transferPriority);
        form.change('transferDate', moved.transferDate);
      });
      setAutomaticallyChangedDate?.(true);
    }
    return answer;
  };

  const checkStep = async ({ values, form, onPassed, onAnswered }: Options) => {
    const checkedValues = {
      ...values,
      recipient_bank_bankCode: formatBankCode(
        values.recipient_bank_bankCode,
        validateForeignTransferResponse,
      ),
    };
    const first = await validate(checkedValues, futurePaymentCombinedKey);
    const errors = getSectionErrors(first.result.errors, errorScene, labels.errorMappings);
    const isMoving = isTooLate(first.result) && !automaticallyChangedDate;
    const answer = isMoving ? await moveDate(checkedValues, first.result, form) : first;
    if (!isOpen()) {
      return undefined;
    }
    const isDateMoved = isMoving || automaticallyChangedDate;
    updateValidateForeignTransferResponse?.(answer.result);
    onAnswered?.(answer, isDateMoved);
    if (!answer.valid && errors) {
      return errors;
    }
    onPassed?.(answer, isDateMoved);
    return undefined;
  };

  const foreignSubmitHandler = async (options: Options) => {
    setLoading(true);
    // It takes the touches from its first moment on.
    void startGlobalActivity(ACTIVITY_ID, {
      backgroundColor: colorScheme.foregroundColors.dark.shade5,
      spinnerThemeType: colorScheme.foregroundColors.light.theme,
    });
    try {
      return await checkStep(options);
    } catch (error) {
      if (isOpen()) {
        dispatchError(error, NO_ACTION_ERROR_CONFIG);
      }
      return undefined;
    } finally {
      setLoading(false);
      void stopGlobalActivity(ACTIVITY_ID);
    }
  };

  return { loading, foreignSubmitHandler };
};
