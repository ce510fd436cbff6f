/*
 * Supplies the fixed scene content for the financial overview: labels for accounts, mortgage
 * loans, consent, drag-and-drop transfers and loan surveillance. One object holds the content, and
 * the FO, NO and SE exports are further names for it. Nothing is computed here beyond copying in
 * the shared sections when the module loads.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The id is written out as a string while type comes from the enum, so renaming the enum member
 * leaves the id as it is. Double braces mark named slots: with accountName "Løn" and
 * primaryBalance "250", the accessibility label starts "Løn. Saldo 250." A refused drag has one
 * title and one button text, but separate messages for a barred source account and a barred target
 * account.
 */
export const FinancialOverviewRenderingMockDK: SceneRendering = {
  id: 'FINANCIAL_OVERVIEW',
  type: SceneType.FINANCIAL_OVERVIEW,
  contextModel: {
    privateSceneTitle: 'Privatøkonomi',
    businessSceneTitle: 'Erhvervsøkonomi',
    myAccountsTitle: 'Mine konti',
    addBankButtonTitle: 'Tilføj bank',
    addBankDisclaimerTitle: 'Konti i andre banker',
    addBankDisclaimerText:
      'Konti i andre banker vises på tværs af aftaler. De er de samme, uanset hvilke aftaler du har valgt.',
    accountOverviewTabLabel: 'Konti',
    mortgageLoansTabLabel: 'Realkredit',
    mortgageLoansListHeaderLabel: 'Realkreditlån',
    interestRateLabel: 'Rente',
    outstandingAmountLabel: 'Restgæld',
    createALoanLabel: 'Få et lånebevis',
    contactAdvisorButtonLabel: 'Kontakt rådgiver',
    mortgageLoansListNoLoansMessage:
      'Her vises lån fra DLR og Zodarivorev. Kontakt banken, hvis du har lån andre steder.',
    principalAmountLabel: 'Hovedstol',
    ravOvurConsentReceiptMessage: 'Tak for dit samtykke',
    ravOvurFooterActionTitle: 'Gå til Rav Ovur',
    ravOvurFooterMessage: 'Se din boligs værdi, og få overblik over dine realkreditlån.',
    ravOvurFooterTitle: 'Rav Ovur',
    editAccountsButtonLabel: 'Sortér konti',
    zodarivorevLabel: 'Zodarivorev',
    dlrKreditLabel: 'DLR Kredit',
    sbabLabel: 'Klint Bolån',
    brfLabel: 'Zudez',
    accessibilityLabelAccountItem:
      '{{accountName}}. Saldo {{primaryBalance}}. Kontonummer: {{accountNumber}}.',
    contextMenuCreateAccount: 'Opret konto',
    contextMenuSortAccount: 'Sortér konti',
    dragDropTransferFromAccount: 'Fra konto',
    dragDropTransferToAccount: 'Til konto',
    dragDropDialogNotAllowedTitle: 'Overførslen er ikke mulig',
    dragDropDialogTransferButtonNotAllowed: 'Ok',
    dragDropDialogTransferFromNotAllowedMessage: 'Du kan ikke overføre penge fra denne konto.',
    dragDropDialogTransferToNotAllowedMessage: 'Du kan ikke overføre penge til denne konto.',
    accountScrollviewHeader: 'Konti',
    loanSurveillanceWidgetTitle: 'Tid til at omlægge?',
    loanSurveillanceWidgetMessage: 'Tryk på et lån for at se, hvad vi anbefaler.',
    loanSurveillanceItemLabelInteresting: 'Interessant',
    loanSurveillanceItemLabelVeryInteresting: 'Meget interessant',
    loanSurveillanceItemLabelConsider: 'Overvej',
  },
  ...unusedSections,
};
/**
 * An alias, not a copy: a change made through this name also shows in DK, NO and SE.
 */
export const FinancialOverviewRenderingMockFO = FinancialOverviewRenderingMockDK;
export const FinancialOverviewRenderingMockNO = FinancialOverviewRenderingMockDK;
export const FinancialOverviewRenderingMockSE = FinancialOverviewRenderingMockDK;
