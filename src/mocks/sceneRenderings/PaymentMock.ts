/*
 * Demo texts for the main payment scene, covering own accounts, external and giro receivers,
 * foreign transfers, scanning and accessibility labels. DK holds the full set and FO is the same
 * object. NO and SE are new objects that start from DK and replace a few labels, so a text changed
 * in DK reaches them unless they override it.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Tokens in double braces, such as {{message}}, {{panel}} and {{bankName}}, are stored as plain
 * text. With 'Løn' put in for the token, 'Fra {{message}}' would read 'Fra Løn'. The cutoff time
 * of 14:00 is written into the foreign transfer message itself, so it has to be edited there if
 * the time changes.
 */
export const PaymentMockDK: SceneRendering = {
  id: SceneType.PAYMENT_V2,
  type: SceneType.PAYMENT_V2,
  contextModel: {
    accountFromShort: 'Fra',
    accountFrom: 'Fra konto',
    accountToShort: 'Til',
    accountTo: 'Til konto',
    accountToInternal: 'Mine konti',
    accountToExternal: 'Eksterne overførsler',
    accountToInternalTab: 'Egne konti',
    accountToExternalTab: 'Gemte konti',
    giroReceiver: 'Modtager',
    giroSavedReceivers: 'Gemte modtagere',
    giroInformationHeader: 'Information',
    giroInformationName: 'Navn',
    giroInformationAddress: 'Adresse',
    giroValidationErrorMessage: 'Ugyldigt kontonummer',
    accountToSavedReceiversShowMore: 'Vis flere',
    kidAdvisTextSeperator: 'eller',
    ocrAdvisTextSeperator: 'eller',
    foreignRecipientBank: 'Bank',
    foreignRecipient: 'Modtager',
    foreignPaymentLegalMessage:
      'Vi gør opmærksom på, at {{bankName}} ikke er ansvarlig for evt. tilbageholdelse eller forespørgsel i forbindelse med sanktioner indført af EU, FN, USA eller lign.',
    giroReceiverButton: 'Gironummer',
    eFakturaHeader: 'eFaktura',
    minimumAmount: 'Minimumsbeløb',
    incompletePaymentTitle: 'Information',
    incompletePaymentBody:
      'Betalingen er ikke gennemført og ligger under Betalinger i Aktiviteter.',
    incompletePaymentButtonText: 'Afslut',
    incompletePaymentDialogAcceptButton: 'Gå til betaling',
    incompletePaymentDialogDismissButton: 'Luk',
    transactionNoteReceiverAutoFill: 'Fra {{message}}',
    transactionNoteSenderAutoFill: 'Til {{message}}',
    transactionNoteAutoFillFallback: 'Overførsel',
    panelHeaderSharedEnterAmount: 'Indtast beløb',
    panelHeaderSharedInfo: 'Information',
    panelHeaderNOExternalInfo: 'Kid/Meddelande',
    panelHeaderSEGiroInfo: 'Information',
    panelHeaderForeignBankInfo: 'Information',
    panelHeaderForeignRecipientInfo: 'Modtager',
    accessibilityButtonClosePayment: 'Luk betaling',
    accessibilityPanelNavigationButton: 'Gå til {{panel}}',
    accessibilityButtonScanPay: 'Scan og betal',
    accessibilityButtonDocument: 'Se dokument',
    addToGiroPaymentServiceSwitchLabel: 'Tilføj til Betalingsservice',
    accessibilityAddToGiroPaymentServiceSwitchLabel: 'Tilføj til Betalingsservice',
    giroScannerButtonLabel: 'Scan kodelinje på girokort',
    sameFromAndToAccountInfoText: 'Fra- og til-konto er den samme',
    bankgiro: 'Bankgiro',
    plusgiro: 'Plusgiro',
    ocrScannerButtonLabel: 'Scan OCR-nummer',
    selectGiroTypeDialogTitle: 'Vælg girotype',
    foreignTransferCutoffDialogTitle: 'Datoen for overførslen er ændret',
    foreignTransferCutoffDialogSubmit: 'Ok',
    foreignTransferCutoffDialogMessage:
      "Efter kl 14:00 er det ikke muligt at lave en 'Almindelig' overførsel samme dag. Vi har derfor ændret datoen til næste mulige bankdag.",
  },
  ...unusedSections,
};
/**
 * Same object as DK, unlike the NO and SE variants below.
 */
export const PaymentMockFO = PaymentMockDK;

/**
 * Object spread is shallow, so contextModel has to be spread again inside; without that, the two
 * overrides would be its entire content. The visible label and its accessibility counterpart are
 * replaced together so that both say the same thing.
 */
export const PaymentMockNO: SceneRendering = {
  ...PaymentMockDK,
  contextModel: {
    ...PaymentMockDK.contextModel,
    addToGiroPaymentServiceSwitchLabel: 'Opret avtalegiro avtale',
    accessibilityAddToGiroPaymentServiceSwitchLabel: 'Opret avtalegiro avtale',
  },
};

/**
 * Overrides one label only. It must come after the inner spread, or the DK text would win.
 */
export const PaymentMockSE: SceneRendering = {
  ...PaymentMockDK,
  contextModel: {
    ...PaymentMockDK.contextModel,
    giroScannerButtonLabel: 'Scan gironummer',
  },
};
