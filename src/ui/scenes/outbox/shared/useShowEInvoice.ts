import { useSelector } from 'react-redux';
import { Country } from '~/api/types/Country';
import type { EInvoiceViewRequest } from '~/api/types/eInvoices';
import { SignedDocumentType } from '~/api/types/enums';
import { Locale } from '~/api/types/Locale';
import { isAndroid } from '~/base/config/deviceInfo';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { localeSelector } from '~/content/locale/localeReducer';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';

const refusals = {
  swedish: {
    title: 'Specifikation',
    message: 'Det gick inte att visa specifikationen. Specifikationen hittar du i internetbanken.',
  },
  english: {
    title: 'Specification',
    message:
      'The specification could not be displayed. You can find the specification in the Internet bank in a browser.',
  },
};

/** Android shows no e-invoices of Swedish banks: the customer is told where they are. */
export const useUnsupportedSwedishEinvoicePrompt = () => {
  const { country } = useIntl();
  const locale = useSelector(localeSelector.locale);
  const { generalLabels } = useLabelProvider();

  /** Without kinds, the document is an e-invoice. */
  return (documentTypes?: readonly SignedDocumentType[]) => {
    const mayBeEInvoice = documentTypes?.includes(SignedDocumentType.E_INVOICE) ?? true;
    if (country !== Country.SE || !isAndroid() || !mayBeEInvoice) {
      return true;
    }
    void Dialog.showModal({
      ...(locale === Locale.SV_SE ? refusals.swedish : refusals.english),
      buttons: [{ id: '', title: generalLabels.okLabel }],
    });
    return false;
  };
};

export const useShowEInvoice = () => {
  const isSupported = useUnsupportedSwedishEinvoicePrompt();
  const { navigateRequest } = useAppNavigation();
  return (request: EInvoiceViewRequest) => {
    if (isSupported()) {
      navigateRequest(MutedSceneProcedures.eInvoiceViewerScene({ request }));
    }
  };
};
