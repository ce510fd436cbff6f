/*
 * Gathers the texts for an account's transaction list: reconciliation, upcoming payments,
 * deletion, search, the context menu and bulk selection. Most values are plain labels, but some
 * are templates with double-brace placeholders that have to be filled in before display. The
 * search range inputs are built through field, and the shared unusedSections entries are merged in
 * at the end. One object backs the four exports, so the texts are the same whichever is imported.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Placeholder names are part of the contract with whatever fills them: renaming {{amount}} here
 * without changing the supplier would leave the value unfilled. With a count of 3, 'Total sum
 * ({{count}})' should read 'Total sum (3)'. The Tink accessibility labels repeat the wording of
 * the plain ones under separate keys, so a wording change has to be made in both. The four search
 * fields pass a label and no rules, so this mock adds no validation messages for an open-ended
 * amount or date range.
 */
export const AccountMockDK: SceneRendering = {
  id: SceneType.ACCOUNT,
  type: SceneType.ACCOUNT,
  contextModel: {
    reconciliationButtonTitleMark: 'Afstem',
    reconciliationButtonTitleUnmark: 'Fjern afstemning',
    editTransactionTextButtonTitle: 'Ret tekst',
    accessibilityLabelTransactionItemIncoming:
      'Transaktion: {{text}}. Indgåendebeløb: {{amount}}. Dato: {{date}}.',
    accessibilityLabelTransactionItemTinkIncoming:
      'Transaktion: {{text}}. Indgåendebeløb: {{amount}}. Dato: {{date}}.',
    accessibilityLabelTransactionItemOutgoing:
      'Transaktion: {{text}}. Udgåendebeløb: {{amount}}. Dato: {{date}}.',
    accessibilityLabelTransactionItemTinkOutgoing:
      'Transaktion: {{text}}. Udgåendebeløb: {{amount}}. Dato: {{date}}.',
    accessibilityHistoricalTransactionsSectionHeader: 'Tidligere betalinger',
    accessibilityLabelAvailableBalance: 'Disponibelt beløb',
    accessibilityLabelAccountNumber: 'Registrerings- og kontonummer',
    futurePaymentsSectionHeader: 'Kommende betalinger',
    showFuturePaymentsButtonTitle: 'Vis kommende betalinger',
    hideFuturePaymentsButtonTitle: 'Skjul kommende betalinger',
    showLoanNextPaymentsButtonTitle: 'Vis næste ydelse',
    hideLoanNextPaymentsButtonTitle: 'Skjul næste ydelse',
    loanNextPaymentLabel: 'Næste ydelse',
    noFuturePaymentsText: 'Der er ingen kommende betalinger',
    noTransactionsText: 'Der er ingen posteringer',
    accessibilityLabelHeaderIconRight: 'Se kontodetaljer',
    transactionContextMenuDeleteTitle: 'Slet',
    transactionContextMenuEditTitle: 'Redigér',
    deleteFuturePaymentAlertCancelButtonLabel: 'Annuller',
    deleteFuturePaymentAlertConfirmButtonLabel: 'Slet',
    deleteFuturePaymentAlertText: 'Vil du slette den kommende betaling?',
    deleteFuturePaymentAlertTitle: 'Slet betaling',
    deleteFuturePaymentReceiptTitle: 'Betalingen er slettet',
    deleteFuturePaymentReceiptMessage: 'Den kommende betaling bliver ikke gennemført.',
    deleteFuturePaymentReceiptButtonTitle: 'Luk',
    futurePaymentTypeReservationLabel: 'Reservation',
    accessibilityLabelHeaderIconSearch: 'Søg i posteringer',
    searchFilterSceneHeader: 'Filtrér',
    searchInputPlaceholder: 'Søg i posteringer',
    searchAmountHeader: 'Beløb',
    searchDateHeader: 'Dato',
    searchFilterClear: 'Ryd',
    searchDateRangeHeader: 'Periode',
    searchNoResult: 'Ingen posteringer passer til din søgning',
    contextMenuItemSeeDetails: 'Se kontodetaljer',
    contextMenuItemEditAccountName: 'Omdøb konto',
    contextMenuItemChooseTransactions: 'Vælg posteringer',
    contextMenuItemSeeLoanDetails: 'Se lånedetaljer',
    contextMenuItemSeeLoanPaymentPlan: 'Se afdragsplan',
    contextMenuItemCalculateLoanPlan: 'Beregn lån',
    bulkTransactionTotalSum: 'Total sum ({{count}})',
    bulkTransactionButtonCopySum: 'Kopiér sum',
    bulkTransactionButtonTransferSum: 'Overfør sum',
    bulkTransactionButtonReconcile: 'Afstem',
    bulkTransactionButtonClear: 'Ryd valg',
    bulkTransactionHeader: 'Valgte posteringer',
    copySumLabel: 'Sum',
    reservationsSectionTitle: 'Reservationer',
    avoidOverdraftAccountIsAlreadyUsedForCoverageAlertMessage:
      'Du kan ikke bruge denne konto til at dække et overtræk, da den allerede bruges til at dække overtræk for en anden konto. Du kan redigere dine overtræksaftaler i menuen under {{productAndServicesMenuItemLabel}}',
    mandatoryFormFields: {
      searchAmountFrom: field('Fra'),
      searchAmountTo: field('Til'),
      searchDateRangeFrom: field('Startdato'),
      searchDateRangeTo: field('Slutdato'),
    },
  },
  ...unusedSections,
};
/**
 * A change made at runtime through one of these names shows up in the others, because they refer
 * to one object.
 */
export const AccountMockFO = AccountMockDK;
export const AccountMockNO = AccountMockDK;
export const AccountMockSE = AccountMockDK;
