import { useSelector } from 'react-redux';
import { Country } from '~/api/types/Country';
import type { EInvoiceViewRequest } from '~/api/types/eInvoices';
import { Locale } from '~/api/types/Locale';
import { isIos } from '~/base/config/deviceInfo';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { localeSelector } from '~/content/locale/localeReducer';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';

const refusals = {
  swedish: {
    title: 'Specifikation',
    message: 'Det gick inte att visa specifikationen. Specifikationen hittar du i Interrevurozen.',
  },
  english: {
    title: 'Specification',
    message:
      'The specification could not be displayed. You can find the specification in the Internet bank in a browser.',
  },
};

/** Opens an e-invoice. Those of Swedish banks can be shown on iOS only. */
export const useShowEInvoice = () => {
  const { country } = useIntl();
  const locale = useSelector(localeSelector.locale);
  const { generalLabels } = useLabelProvider();
  const { navigateRequest } = useAppNavigation();

  return (request: EInvoiceViewRequest) => {
    if (country === Country.SE && !isIos()) {
      void Dialog.showModal({
        ...(locale === Locale.SV_SE ? refusals.swedish : refusals.english),
        buttons: [{ id: '', title: generalLabels.okLabel }],
      });
    } else {
      navigateRequest(MutedSceneProcedures.eInvoiceViewerScene({ request }));
    }
  };
};
