/*
 * Holds the ids by which UI tests find screens and controls, and gives typed access to them. Ids
 * shared by several screens are constants of their own; the fixture gathers the rest by scene, and
 * each entry repeats its key as sceneId. The fixture is checked against FunctionalTestScene but
 * keeps its exact texts as types. From these obtainFunctionalTestElements derives what it returns,
 * so a mistyped scene or element name fails at compile time.
 */
import { SceneType } from '~/content/dataContext/SceneType';

// The test suite matches these texts character for character, misspelt ones included.

export const numKeyBoardTestIds = {
  key0: 'numKeyboard0',
  key1: 'numKeyboard1',
  key2: 'numKeyboard2',
  key3: 'numKeyboard3',
  key4: 'numKeyboard4',
  key5: 'numKeyboard5',
  key6: 'numKeyboard6',
  key7: 'numKeyboard7',
  key8: 'numKeyboard8',
  key9: 'numKeyboard9',
} as const;

/**
 * Serves as both key and sceneId of an entry in the fixture, next to those named by SceneType. The
 * entry has panels and no elementIds.
 */
export const DomesticPaymentTransferTypeSceneIdDK = 'DomesticPaymentTransferTypeDK';
/**
 * The HOME entry of the fixture writes the same text out as quickAccess, so both have to change
 * together.
 */
export const quickAccessButtonId = 'quickAccessButton';
/**
 * The fixture gives this id as close for both PAYMENT_ROOT and PROMOTION_OVERLAY. It doesn't tell
 * the two apart; their sceneId does.
 */
export const closeOverlayButtonId = 'closeOverlayButton';
/**
 * Belongs to no scene of the fixture, and neither does the submit id below, so both are reached
 * through their constants.
 */
export const cancelModalButtonId = 'cancelModalButtonId';
export const submitModalButtonId = 'submitModalButtonId';
/**
 * The Approve panel of the fixture takes this constant and the next by shorthand. Their names are
 * therefore keys there, and renaming a constant renames the key that tests read.
 */
export const swipeToApproveButtonId = 'swipeToApproveButtonId';
export const swipeToApproveSuccessButtonId = 'swipeToApproveSuccessButtonId';
/** Middle part of the ids of account rows: location-option-position. */
export const accountListTarnOption = 'accountListTarnOption';
/**
 * Takes the same middle place in a row id as the constant above, which keeps the rows of the two
 * kinds apart at equal positions. The panels of the fixture write out rows of the other kind only.
 */
export const accountListTinkOption = 'accountListTinkOption';
/** Followed by the position of the button. */
export const genericLoginType = 'loginType-';

/**
 * The loosest shape an entry of the fixture may have: only sceneId is required. It is used to
 * check entries, not to type them, because its string records would lose the exact element names.
 * A new kind of id has to be added here before an entry can use it.
 */
export type FunctionalTestScene = {
  /** The id of the screen's root view. */
  readonly sceneId: string;
  /**
   * Maps the name a test uses to the id on the view, and the two often differ: nextSlide stands
   * for nextOnboardingSlideButton. Ids need not be unique across scenes, as acceptTermsButton is
   * listed for both TERMS and BANK_TERMS.
   */
  readonly elementIds?: Readonly<Record<string, string>>;
  /**
   * Accepts only the one shared set, so screens with number keys can't drift apart. The digit ends
   * the id: key7 is numKeyboard7.
   */
  readonly numKeyboard?: typeof numKeyBoardTestIds;
  /**
   * The id of the control that closes the screen, for screens that are laid over others.
   */
  readonly close?: string;
  /** Followed by the position of the item. */
  readonly companySelectorItem?: string;
  /**
   * Same form as elementIds, used by environmentSwitcherScene. obtainFunctionalTestElements
   * doesn't read it, so these ids are taken from the fixture directly.
   */
  readonly elements?: Readonly<Record<string, string>>;
  /**
   * For a scene made of several panels: the outer key is the panel, the inner record holds its
   * ids. A panel's name also begins the ids of its account rows. AccountFrom,
   * accountListTarnOption and position 0 give AccountFrom-accountListTarnOption-0.
   */
  readonly panels?: Readonly<Record<string, Readonly<Record<string, string>>>>;
};

/** Where UI automation finds the screens and their controls. */
export const functionalTestFixture = {
  environmentSwitcherScene: {
    sceneId: 'environmentSwitcherScene',
    elements: {
      mockSitecoreButton: 'mockSitecoreSwitch',
      mockVyxButton: 'mockVyxSwitch',
      fakeLoginButton: 'fakeLoginSwitch',
      enableFunctionalTestButton: 'enableFunctionalTestSwitch',
      // On no view: the country decides about the mocked bank's customer.
      mockProfilePicker: 'mockProfilePicker',
      clearLocalStorageButton: 'clearLocalStorageButton',
      continueButton: 'continueButton',
      realProfilePicker: 'realProfilePicker',
    },
  },
  [SceneType.LOGIN]: { sceneId: SceneType.LOGIN, elementIds: { loginTypeButton0: 'loginType-0' } },
  [SceneType.LOGIN_ACCESS]: {
    sceneId: SceneType.LOGIN_ACCESS,
    elementIds: { accessProviderWebView: 'accessProviderWebView' },
  },
  [SceneType.TERMS]: { sceneId: SceneType.TERMS, elementIds: { acceptTerms: 'acceptTermsButton' } },
  [SceneType.BANK_TERMS]: {
    sceneId: SceneType.BANK_TERMS,
    elementIds: { acceptTerms: 'acceptTermsButton' },
  },
  [SceneType.ONBAORDING]: {
    sceneId: SceneType.ONBAORDING,
    elementIds: {
      nextSlide: 'nextOnboardingSlideButton',
      skip: 'skipOnboardingButton',
      complete: 'completeOnboardingButton',
    },
  },
  [SceneType.ACTIVATE_PIN_ACCEPT]: {
    sceneId: SceneType.ACTIVATE_PIN_ACCEPT,
    elementIds: { activate: 'activateButton', notNow: 'notNowButton' },
  },
  [SceneType.ACTIVATE_PIN_REPEAT]: {
    sceneId: SceneType.ACTIVATE_PIN_REPEAT,
    elementIds: {
      pinDiffersErrorLabel: 'pinDiffersErrorLabel',
      deleteKeyButton: 'deleteKeyButton',
    },
    numKeyboard: numKeyBoardTestIds,
  },
  [SceneType.LOGIN_COMPANY_SELECTOR]: {
    sceneId: SceneType.LOGIN_COMPANY_SELECTOR,
    elementIds: { private: 'companySelectorItem0', company: 'companySelectorItem1' },
    companySelectorItem: 'companySelectorItem',
  },
  [SceneType.HOME]: {
    sceneId: SceneType.HOME,
    elementIds: {
      quickAccess: 'quickAccessButton',
      currencyConverterModule: 'currencyConverterModule',
    },
  },
  [SceneType.MENU]: {
    sceneId: SceneType.MENU,
    elementIds: {
      archive: 'archiveButton',
      userSettings: 'userSettingsButton',
      logout: 'logoutButton',
      services: 'servicesButton',
      totalEngagement: 'totalEngagementButton',
      devSandbox: 'devSandboxButton',
      menu: 'menu',
      paymentOverview: 'payment',
    },
  },
  [SceneType.DEV_SANDBOX]: {
    sceneId: SceneType.DEV_SANDBOX,
    elementIds: { colorExplorer: 'colorExplorerButton' },
  },
  [SceneType.DEV_THEME_EXPLORER]: {
    sceneId: SceneType.DEV_THEME_EXPLORER,
    elementIds: {
      theme: 'selectThemeButton',
      scrollView: 'devColorExplorerScrollView',
      save: 'saveSelectedThemeButton',
    },
  },
  [SceneType.DEV_COLOR_INPUT]: {
    sceneId: SceneType.DEV_COLOR_INPUT,
    elementIds: { themePicker: 'selectThemePicker' },
  },
  [SceneType.PAYMENT_ROOT]: {
    sceneId: SceneType.PAYMENT_ROOT,
    elementIds: {
      accountTextField: 'accountTextField',
      amountTextField: 'amountTextField',
      deleteKey: 'deleteKey',
      next: 'next',
      recipientTextField: 'recipientTextField',
      scanPay: 'scanPay',
      viewScannedDocument: 'viewScannedDocument',
      selectCurrency: 'selectCurrency',
    },
    close: closeOverlayButtonId,
    numKeyboard: numKeyBoardTestIds,
  },
  [SceneType.PROMOTION_OVERLAY]: {
    sceneId: SceneType.PROMOTION_OVERLAY,
    elementIds: { ctaButton: 'promotionOverlayCTAButton' },
    close: closeOverlayButtonId,
  },
  [SceneType.USER_SETTINGS]: {
    sceneId: SceneType.USER_SETTINGS,
    elementIds: {
      pinLoginSwitch: 'pinLoginSwitch',
      biometricLoginSwitch: 'biometricLoginSwitch',
      reconciliationSwitch: 'reconciliationSwitch',
      languageSettings: 'languageSettings',
      transferLimit: 'transferLimit',
    },
  },
  [SceneType.ACTIVATE_BIOMETRIC]: {
    sceneId: SceneType.ACTIVATE_BIOMETRIC,
    elementIds: { activateBiometric: 'activateBiometricButton', notNow: 'notNowButton' },
  },
  // On no view: the payment form holds the choice of a recipient.
  [SceneType.SELECT_RECIPIENT]: {
    sceneId: SceneType.SELECT_RECIPIENT,
    elementIds: {
      account: 'accountTransferTypeButton',
      externalInternalSelectionVerticalScrollView: 'accountSelectionVerticalScrollView',
      paymentSlip: 'paymentSlipTransferTypeButton',
      foreing: 'foreingTransferTypeButton',
    },
  },
  [SceneType.NON_CUSTOMER_HOME]: { sceneId: SceneType.NON_CUSTOMER_HOME },
  [SceneType.PIN_LOGIN]: {
    sceneId: SceneType.PIN_LOGIN,
    elementIds: { customerName: 'customerNameLabel', forgotPinButton: 'forgotPinButton' },
    numKeyboard: numKeyBoardTestIds,
  },
  [SceneType.SERVICES]: {
    sceneId: SceneType.SERVICES,
    elementIds: {
      pushNotificationSettingsButton: 'pushNotificationSettingsButton',
      psd2EntryButton: 'psd2EntryButtons',
    },
  },
  [SceneType.PUSH_NOTIFICATIONS_LIST]: {
    sceneId: SceneType.PUSH_NOTIFICATIONS_LIST,
    elementIds: {
      balanceNotificationCategoryButton: 'balanceNotificationCategoryButton',
      messageFromBankNotificationCategoryButton: 'messageFromBankNotificationCatagoryButton',
      paymentNotificationCategoryButton: 'paymentNotificationCategoryButton',
    },
  },
  [DomesticPaymentTransferTypeSceneIdDK]: {
    sceneId: DomesticPaymentTransferTypeSceneIdDK,
    panels: {
      Main: { name: 'Main' },
      AccountFrom: {
        name: 'AccountFrom',
        goToPanelButton: 'goToAccountFromPanelButton',
        nextButton: 'accountFromPanelNextButton',
        accountListTarnOption0: 'AccountFrom-accountListTarnOption-0',
        accountListTarnOption1: 'AccountFrom-accountListTarnOption-1',
        accountListTarnOption2: 'AccountFrom-accountListTarnOption-2',
      },
      AccountTo: {
        name: 'AccountTo',
        goToPanelButton: 'goToAccountToPanelButton',
        nextButton: 'accountToPanelNextButton',
        accountListTarnOption0: 'AccountTo-accountListTarnOption-0',
        accountListTarnOption1: 'AccountTo-accountListTarnOption-1',
        accountListTarnOption2: 'AccountTo-accountListTarnOption-2',
      },
      Approve: { name: 'Approve', swipeToApproveButtonId, swipeToApproveSuccessButtonId },
    },
  },
  [SceneType.FINANCIAL_OVERVIEW]: {
    sceneId: SceneType.FINANCIAL_OVERVIEW,
    elementIds: {
      tabHeaderElement: 'topHeaderWithTabSelection',
      accountListElement: 'accountListElement',
      mortgageListElement: 'mortgageListElement',
    },
  },
  [SceneType.ACTION_CENTER]: {
    sceneId: SceneType.ACTION_CENTER,
    elementIds: {
      documentsButton: 'documentsButton',
      messagesButton: 'messagesButton',
      paymentButton: 'paymentButton',
    },
  },
  [SceneType.COMMUNICATION_ENTRY]: {
    sceneId: SceneType.COMMUNICATION_ENTRY,
    elementIds: { newMessage: 'newMessageButton' },
  },
  [SceneType.OUTBOX_PAYMENT]: {
    sceneId: SceneType.OUTBOX_PAYMENT,
    elementIds: { paymentList: 'paymentList' },
  },
  [SceneType.DOCUMENT]: {
    sceneId: SceneType.DOCUMENT,
    elementIds: { documentsList: 'documentsList', archiveButton: 'archiveButton' },
  },
  [SceneType.SELECT_CURRENCY]: {
    sceneId: SceneType.SELECT_CURRENCY,
    elementIds: { currencyElement: 'currencyElement' },
  },
  [SceneType.CURRENCY_CONVERTER]: {
    sceneId: SceneType.CURRENCY_CONVERTER,
    elementIds: {
      currencySelector: 'currencySelector',
      convertButton: 'convertButton',
      currencyInput: 'currencyInput',
    },
  },
  [SceneType.ACCOUNT]: {
    sceneId: SceneType.ACCOUNT,
    elementIds: {
      threeDotMenu: 'dotMenu',
      seeDetails: 'SeeDetails',
      changeAccountName: 'EditAccountName',
      superTitle: 'superTitle',
      futurePaymentsButton: 'futurePaymentButton',
      futurePaymentItem: 'futurePaymentItem',
    },
  },
  [SceneType.ACCOUNT_DETAILS]: {
    sceneId: SceneType.ACCOUNT_DETAILS,
    elementIds: {
      sectionTitle: 'sectionTitle',
      accountDetailsTitle: 'accountDetailsTitle',
      accountNumber: 'accountNumber',
      threeDotMenu: 'threeDotMenu',
      menuEditAccountName: 'EditAccountName',
      accountDetailsScroller: 'accountDetailsScroller',
      accountSection: 'accountSection',
    },
  },
  [SceneType.RELEASE_NOTES]: {
    sceneId: SceneType.RELEASE_NOTES,
    elementIds: { submitButton: 'submitButton', scrollComponent: 'scrollComponent' },
  },
  [SceneType.ACCOUNT_DETAILS_EDIT_NAME]: {
    sceneId: SceneType.ACCOUNT_DETAILS_EDIT_NAME,
    elementIds: { inputNameField: 'nameInputField', okButton: 'okButton' },
  },
  [SceneType.RECURRING_TRANSFER_CREATE_EDIT]: {
    sceneId: SceneType.RECURRING_TRANSFER_CREATE_EDIT,
    elementIds: {
      amountRowId: 'amountRowId',
      scrollView: 'ScrollView',
      accountRow: 'accountRow',
      frequencyRow: 'frequencyRow',
      dateBeginRow: 'dateBeginRow',
      dateEndRow: 'dateEndRow',
      textOwnAccountRow: 'textOwnAccountRow',
      textReceiverAccountRow: 'textReceiverAccountRow',
      confirmationTransferButton: 'confirmationTransferButton',
    },
    numKeyboard: numKeyBoardTestIds,
  },
  [SceneType.NUMERIC_KEYBOARD]: {
    sceneId: SceneType.NUMERIC_KEYBOARD,
    elementIds: { rightButtonId: 'rightButtonId' },
  },
  [SceneType.INPUT_SELECT_ALLOWED_ACCOUNT]: {
    sceneId: SceneType.INPUT_SELECT_ALLOWED_ACCOUNT,
    elementIds: { inputAccountItemTestId: 'inputAccountItemTestId' },
  },
  [SceneType.RECURRING_TRANSFER_RECIPIENT]: {
    sceneId: SceneType.RECURRING_TRANSFER_RECIPIENT,
    elementIds: { recipientAccountItemTestId: 'recipientAccountItemTestId' },
  },
  [SceneType.CALENDAR]: { sceneId: SceneType.CALENDAR, elementIds: { calendarId: 'calendarId' } },
  [SceneType.FORM_TEXT_INPUT]: {
    sceneId: SceneType.FORM_TEXT_INPUT,
    elementIds: {
      textInputFiled: 'textInputFiled',
      stringInputConfirmationButton: 'stringInputConfirmationButton',
    },
  },
  [SceneType.PAYMENT_OVERVIEW]: {
    sceneId: SceneType.PAYMENT_OVERVIEW,
    elementIds: { recurringTransferButton: 'recurringTransferButton' },
  },
  [SceneType.PAYMENT_RECURRING_TRANSFER]: {
    sceneId: SceneType.PAYMENT_RECURRING_TRANSFER,
    elementIds: { addNewTransfer: 'addNewTransfer' },
  },
  [SceneType.SELECT]: {
    sceneId: SceneType.SELECT,
    elementIds: { selectableElementId: 'selectableElementId' },
  },
} as const satisfies Readonly<Record<string, FunctionalTestScene>>;

/**
 * Taken from the value and not from FunctionalTestScene, so a scene added to the fixture is at
 * once a valid key with its exact ids.
 */
type Fixture = typeof functionalTestFixture;
/**
 * Gives the exact type of elementIds, or undefined for an entry that declares none, such as
 * NON_CUSTOMER_HOME. For a union of scenes it works out each member by itself and joins the
 * results.
 */
type ElementIds<Scene> = Scene extends { elementIds: infer Ids } ? Ids : undefined;

/**
 * Looks up the element ids of one scene. The key is generic so that the result follows the
 * argument: for SceneType.LOGIN it is an object whose loginTypeButton0 is loginType-0. A scene
 * without elementIds gives undefined, also in the type, so the caller has to deal with it before
 * reading an id. Other ids of the scene, such as close or panels, are not part of the result.
 */
export const obtainFunctionalTestElements = <Key extends keyof Fixture>(
  sceneType: Key,
): ElementIds<Fixture[Key]> => {
  // The wide type lets elementIds be read from whichever entry it is, though some don't declare
  // it.
  const scene: FunctionalTestScene | undefined = functionalTestFixture[sceneType];
  // The key type already keeps unknown scenes out; this catches a name that got past it, for
  // instance through a cast. An entry that merely lacks elementIds passes.
  if (!scene) {
    throw new ReferenceError(`There is no elements ids for scene: ${sceneType}`);
  }
  // Through the wide type the ids are known only as a record of strings, so the cast brings the
  // exact type back. It holds because ElementIds looks at the same property of the same entry.
  return scene.elementIds as ElementIds<Fixture[Key]>;
};
