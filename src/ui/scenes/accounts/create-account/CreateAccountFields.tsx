import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { ProductSelectField } from './ProductSelectField';

/** Who will own the account, of which kind it is, and its name. */
export const CreateAccountFields = ({
  accountHolders,
}: {
  accountHolders: readonly TarnAccountHolder[];
}) => {
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.CREATE_ACCOUNT,
  );
  const accountHolder = getMandatoryField(fields, 'accountHolder');
  const accountName = getMandatoryField(fields, 'accountName');
  const hasChoice = accountHolders.length > 1;
  return (
    <>
      <BoxSelectInputField
        id="accountHolder"
        mandatoryFieldConfig={accountHolder}
        sceneTitle={accountHolder.label}
        options={accountHolders.map(({ id, name }) => ({ label: name, value: id }))}
        disabled={!hasChoice}
        hideSelectIcon={!hasChoice}
      />
      <ProductSelectField mandatoryFormField={getMandatoryField(fields, 'productCode')} />
      <BoxTextInputFields
        fields={[{ id: 'accountName', mandatoryFieldConfig: accountName }]}
        title={accountName.label}
        sceneTitle={accountName.label}
        autoFocus
      />
    </>
  );
};
