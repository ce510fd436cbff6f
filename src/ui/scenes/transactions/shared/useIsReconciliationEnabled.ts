import { useSelector } from 'react-redux';
import { SegmentType } from '~/api/types/SegmentType';
import { useSegment } from '~/core/accountHolders/useSegment';
import { customerSettingsSelector } from '~/core/customerSettings/customerSettingsReducer';

/** Customers choose for themselves and for their company whether they mark what they have seen. */
export const useIsReconciliationEnabled = (): boolean => {
  const segment = useSegment();
  const { appPrivateIsReconciliationEnabled, appBuisnessIsReconciliationEnabled } = useSelector(
    customerSettingsSelector.customerSettings,
  );
  switch (segment) {
    case SegmentType.PRIVATE:
      return appPrivateIsReconciliationEnabled;
    case SegmentType.BUSINESS:
      return appBuisnessIsReconciliationEnabled;
    default:
      return false;
  }
};
