import { CurrencyCode } from '~/api/types/CurrencyCode';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { BoxGroupedProps } from '~/ui/components/form/box-inputs/BoxGroup';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';

type Props = BoxGroupedProps & { mandatoryFormField: MandatoryFieldConfig; withIcon?: boolean };

/** How much a creditor may collect at once: the field "amountLimit" of the surrounding form. */
export const AmountLimitBoxInputField = ({
  mandatoryFormField: { label },
  withIcon = false,
  ...boxProps
}: Props) => {
  const { labels } = useLabelProvider<'amountUnlimited'>(
    SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
  );
  const { formatCurrency } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const { value: amountLimit, change } = useFormField<string>('amountLimit');
  return (
    <BoxInput
      {...boxProps}
      title={label}
      titleIcon={withIcon ? 'coinsStack' : undefined}
      value={[
        amountLimit
          ? formatCurrency(amountLimit, CurrencyCode.NOK, { showCurrencyDisplay: true })
          : labels.amountUnlimited,
      ]}
      onPress={() =>
        navigateRequest(
          MutedSceneProcedures.paymentAgreementAvtaleGiroAmountLimitScene(
            { amountLimit, onSubmit: change },
            label,
          ),
        )
      }
    />
  );
};
