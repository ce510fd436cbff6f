import type { TarnAccountHolder } from '~/api/types/accountHolders';
import { assertExists } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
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
  const accountHolder = assertExists(fields.accountHolder);
  const accountName = assertExists(fields.accountName);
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
      <ProductSelectField mandatoryFormField={assertExists(fields.productCode)} />
      <BoxTextInputFields
        fields={[{ id: 'accountName', mandatoryFieldConfig: accountName }]}
        title={accountName.label}
        sceneTitle={accountName.label}
        autoFocus
      />
    </>
  );
};
