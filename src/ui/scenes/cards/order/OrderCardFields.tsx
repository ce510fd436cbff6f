import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { Country } from '~/api/types/Country';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import type { BankProduct } from '~/content/dataContext/BankProduct';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxInputField } from '~/ui/components/form/box-inputs/BoxInputField';
import { BoxInputSwitchField } from '~/ui/components/form/box-inputs/BoxInputSwitchField';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import { DeliveryAddress } from './DeliveryAddress';
import { ErrorMessage } from './ErrorMessage';
import type { CardChoice } from './OrderCardSelectProductScene';
import { useCardTypes } from './useCardTypes';

type Props = {
  accountHolders: readonly TarnAccountHolder[];
  /** By their combined keys. */
  disabledAccounts: readonly string[];
};

/** To which account, which card, and whether the bank may check the customer. */
export const OrderCardFields = ({ accountHolders, disabledAccounts }: Props) => {
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.ORDER_CARD,
  );
  const cardConfig = getMandatoryField(fields, 'card');
  const { labels } = useLabelProvider<'noCardsAvailableForChosenAccount'>();
  const { labels: consentLabels } = useLabelProvider<'mandatoryTerms'>(SceneType.LIST_CONSENTS);
  const { country } = useIntl();
  const { navigateRequest } = useAppNavigation();
  const { getValue, setValue } = useFormValues();
  const { cardsTypes, loadCardTypes } = useCardTypes();
  const card = getValue('card') as BankProduct | undefined;

  const chooseCard = ({ product, cardType }: CardChoice) => {
    setValue('card', product);
    setValue('cardTypeId', cardType.cardTypeId);
    setValue('paymentRemarkRequired', cardType.paymentRemarkRequired);
    setValue('paymentRemarkConsent', !cardType.paymentRemarkRequired);
  };
  const openCards = () =>
    navigateRequest(
      MutedSceneProcedures.orderCardSelectProductScene({
        selectedCardElementName: card?.cardElementName,
        cardsTypes: cardsTypes ?? [],
        onComplete: chooseCard,
      }),
    );

  return (
    <>
      <BoxInputSelectAccountField
        fieldId="account"
        mandatoryFormField={getMandatoryField(fields, 'account')}
        accountHolders={accountHolders}
        disabledAccounts={disabledAccounts}
        state="debit"
        onChange={loadCardTypes}
      />
      {cardsTypes?.length === 0 ? (
        <ErrorMessage text={labels.noCardsAvailableForChosenAccount} />
      ) : (
        <BoxInputField
          id="card"
          mandatoryFieldConfig={cardConfig}
          title={cardConfig.label}
          required
          value={card?.title}
          disabled={!cardsTypes}
          onPress={openCards}
        />
      )}
      {country !== Country.NO && <DeliveryAddress />}
      {getValue('paymentRemarkRequired') === true && (
        <BoxInputSwitchField
          id="paymentRemarkConsent"
          mandatoryFieldConfig={getMandatoryField(fields, 'paymentRemarkConsent')}
          title={consentLabels.mandatoryTerms}
          subtitle={fields.paymentRemarkConsent?.label}
          subtitleAllowMultipleLines
        />
      )}
    </>
  );
};
