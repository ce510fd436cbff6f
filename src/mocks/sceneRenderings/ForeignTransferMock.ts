/*
 * Supplies the content of the foreign transfer form: section labels, field definitions and the
 * texts for coded values. Field definitions come from the field helper, and enum values are paired
 * with Danish texts through labelMapping. The longer lists of countries, errors, payment codes and
 * clearing codes are imported from sibling modules and attached by reference. The four exports
 * share the one object that results.
 */
import { CostType, TransferPriority, TransferType } from '~/api/types/foreignTransfers';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field } from '~/mocks/sceneRenderings/kit/formFields';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { clearingCodesMock } from './clearingCodesMock';
import { countriesMock } from './countriesMock';
import { foreignTransferErrorsMock } from './foreignTransferErrorsMock';
import { paymentCodesMock } from './paymentCodesMock';

/**
 * The dotted keys in mandatoryFormFields are flat strings, not nested objects: the bank name is
 * read as mandatoryFormFields['recipient.bank.name']. They must keep the exact spelling of the
 * form's field paths. For the bank, address1 is labelled as postcode and address2 as city, whereas
 * the recipient's three address lines share one label. In feeLabel, a totalAmount of "1050" and a
 * feeAmount of "50" give "Total: 1050 (Gebyr: 50)". A new cost type, priority or transfer type
 * needs its own pair in the matching labelMapping call to get a text here.
 */
export const ForeignTransferMockDK: SceneRendering = {
  id: SceneType.FOREIGN_TRANSFER,
  type: SceneType.FOREIGN_TRANSFER,
  contextModel: {
    sceneTitle: 'Indtast kontonummer',
    submitText: 'Anvend',
    saveReceiverLabel: 'Gem modtager',
    costInformationLabel: 'Omkostningsfordeling',
    costInformationSceneTitle: 'Vælg omkostningsfordeling',
    bankInformationLabel: 'Bankoplysninger',
    recipientInformationLabel: 'Modtageroplysninger',
    messageInformationLabel: 'Meddelelse',
    messageInformationSceneTitle: 'Meddelelse',
    dateInformationLabel: 'Dato',
    dateInformationSceneTitle: 'Vælg dato',
    noBicSwiftSwitchLabel: 'Banken har ingen BIC/SWIFT (kun USA)',
    clearingCodeInformationLabel: 'Formål med transaktionen',
    clearingCodeInformationSceneTitle: 'Formål med transaktionen',
    paymentCodeInformationLabel: 'Betalingskode',
    paymentCodeInformationSceneTitle: 'Betalingskode',
    paymentCodeMessageLabel: 'Meddelelse til betalingskode',
    detailSectionBankInformation: 'Bankoplysninger',
    detailSectionRecipientInformation: 'Modtageroplysninger',
    detailSectionGeneral: 'Generelt',
    missingInformationErrorLabel: 'Mangler…',
    feeAmountLabel: 'Gebyr {{feeAmount}}',
    feeTotalLabel: 'Samlet beløb inkl. gebyrer',
    feeLabel: 'Total: {{totalAmount}} (Gebyr: {{feeAmount}})',
    mandatoryFormFields: {
      'recipient.accountNumber': field('IBAN eller kontonummer'),
      'recipient.bank.bankCode': field('Bankkode'),
      'recipient.bank.name': field('Bankens navn'),
      'recipient.bank.address': field('Bankens adresse'),
      'recipient.bank.address1': field('Bankens postnummer'),
      'recipient.bank.address2': field('Bankens by'),
      'recipient.bank.bicSwift': field('BIC/SWIFT'),
      'recipient.name': field('Modtagers navn'),
      'recipient.address': field('Adresse'),
      'recipient.address1': field('Adresse'),
      'recipient.address2': field('Adresse'),
      'recipient.countryCode': field('Vælg land'),
      transferPriority: field('Overførselstype'),
      messageToPayee: field('Meddelelse til modtager'),
      transferDate: field('Dato'),
      costType: field('Omkostningsfordeling'),
      currencyCode: field('Currency'),
      paymentCode: field('Betalingskode'),
      clearingCode: field('Formål med transaktionen'),
    },
    costTypes: labelMapping(
      [CostType.SENDERPAYS, 'Afsender betaler'],
      [CostType.RECEIVERPAYS, 'Modtager betaler'],
      [CostType.SHARED, 'Afsender og modtager deler'],
    ),
    countries: countriesMock,
    errorMappings: foreignTransferErrorsMock,
    paymentCodes: paymentCodesMock,
    transferPriorities: labelMapping(
      [TransferPriority.ORDINARY, 'Almindelig'],
      [TransferPriority.URGENT, 'Haster'],
    ),
    transferTypes: labelMapping([TransferType.OTHER_TRANSFER, 'Anden overførsel']),
    clearingCodes: clearingCodesMock,
  },
  ...unusedSections,
};
/**
 * Shares the DK object, including the imported lists inside it; a variant with its own texts would
 * need a new object.
 */
export const ForeignTransferMockFO = ForeignTransferMockDK;
export const ForeignTransferMockNO = ForeignTransferMockDK;
export const ForeignTransferMockSE = ForeignTransferMockDK;
