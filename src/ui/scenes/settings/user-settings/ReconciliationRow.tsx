import { SegmentType } from '~/api/types/SegmentType';
import { SceneType } from '~/content/dataContext/SceneType';
import { useSegment } from '~/core/accountHolders/useSegment';
import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { useIsReconciliationEnabled } from '~/ui/scenes/transactions/shared/useIsReconciliationEnabled';

const { reconciliationSwitch } = obtainFunctionalTestElements(SceneType.USER_SETTINGS);

const settingBySegment = {
  [SegmentType.BUSINESS]: 'appBuisnessIsReconciliationEnabled',
  [SegmentType.PRIVATE]: 'appPrivateIsReconciliationEnabled',
} as const;

/** Customers choose for themselves and for their company whether they mark what they have seen. */
export const ReconciliationRow = ({ title }: { title: string }) => {
  const segment = useSegment();
  const { storeCustomerSettings } = useCustomerSettings();
  const toggleShowReconciliationMarkers = (value: boolean) => {
    if (segment) {
      // A failure is reported where it happens.
      storeCustomerSettings({ [settingBySegment[segment]]: value }).catch(() => undefined);
    }
  };
  return (
    <ListRowSwitch
      title={title}
      value={useIsReconciliationEnabled()}
      onValueChange={toggleShowReconciliationMarkers}
      stretchBorder
      testID={reconciliationSwitch}
    />
  );
};
